import { useMutation } from '@tanstack/react-query';
import { isOutage } from '@/core/api';
import { getVossel } from '@/domain/cards';
import { QUERY_KEYS } from '../constants/queryKeys';
import { refreshCardSummaries } from './refreshCardSummaries';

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
    onSettled: () => refreshCardSummaries(QUERY_KEYS.activity.userFavoriteVossel.fixed),
  });
  return { postFavorite };
}
