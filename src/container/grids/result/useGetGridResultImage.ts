import { useMutation } from '@tanstack/react-query';
import { getGrid } from '@/domain/grids';

/** The picture of a completed grid that the server draws for sharing. */
export function useGetGridResultImage({ gridStatusId }: { gridStatusId: number | string }) {
  const { mutateAsync, isPending } = useMutation({
    mutationFn: () => getGrid().gridControllerGetGridStatusResultImage(gridStatusId),
  });
  return { getImage: () => mutateAsync(), isPending };
}
