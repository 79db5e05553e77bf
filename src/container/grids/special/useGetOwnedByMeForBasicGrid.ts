import { useMutation } from '@tanstack/react-query';
import { shouldRetry } from '@/data';
import { getVossel, type MyVosselsParams } from '@/domain/cards';

interface GridableVosselsRequest {
  params: MyVosselsParams & { start_after: string };
}

/** The user's copies that fit a slot, page by page. Each call asks the server. */
export function useGetOwnedByMeForBasicGrid() {
  const { mutateAsync: fetchGridableVosselList } = useMutation({
    mutationFn: async ({ params }: GridableVosselsRequest) =>
      (await getVossel().vosselControllerGetMyVossels(params)).data,
    retry: shouldRetry,
  });
  return { fetchGridableVosselList };
}
