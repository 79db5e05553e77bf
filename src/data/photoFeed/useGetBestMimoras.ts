import { getMimora, getTopMimorasResToBestMimora } from '@/domain/photoFeed';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

export const bestMimorasQuery = {
  queryKey: QUERY_KEYS.mimoras.top,
  queryFnController: getMimora().mimoraControllerGetTopMimoras,
  select: getTopMimorasResToBestMimora,
};

/** The selected artist's best posts, as the server ranks them. */
export function useGetBestMimoras() {
  const { data: bestPost, refetch: refetchBestPost } = useArtistSuspenseQuery(bestMimorasQuery);
  return { bestPost, refetchBestPost };
}
