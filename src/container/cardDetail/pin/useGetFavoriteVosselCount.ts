import { useMutation } from '@tanstack/react-query';
import { getVossel } from '@/domain/cards';

/** Asks the server anew each time how many collections of an artist the user has pinned. */
export function useGetFavoriteVosselCount() {
  const { mutateAsync: getFavoriteVosselCount } = useMutation({
    mutationFn: async ({ artistId }: { artistId?: string }) => {
      if (!artistId) throw new Error('artistId is required');
      return (await getVossel().vosselControllerGetFavoritesCount({ artistId })).data.count;
    },
  });
  return { getFavoriteVosselCount };
}
