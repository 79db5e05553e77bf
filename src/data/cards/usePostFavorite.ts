import { useMutation } from '@tanstack/react-query';
import { isOutage } from '@/core/api';
import { getVossel } from '@/domain/cards';
import { refreshCardSummaries } from './refreshCardSummaries';

/** In the keys of the pinned cards that profiles show. */
const PINNED_BY_USER = 'user-favorite-vossel';

interface Favorite {
  collectionId: string;
  isFavorite: boolean;
}

/** Pins a collection, or takes the pin away. */
export function usePostFavorite() {
  const { mutateAsync: postFavorite } = useMutation({
    mutationFn: async ({ collectionId, isFavorite }: Favorite) => {
      const body = { isFavorite };
      const client = getVossel();
      return (await client.vosselControllerUpdateVosselSummaryFavorite(collectionId, body)).data;
    },
    // Only the answer may have got lost, and a pin that is set twice is set.
    retry: (repeats, failure) => repeats === 0 && isOutage(failure),
    onSettled: () => refreshCardSummaries(PINNED_BY_USER),
  });
  return { postFavorite };
}
