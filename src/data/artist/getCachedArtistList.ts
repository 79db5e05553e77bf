import { getArtistListResToArtist, type Artist, type GetArtistListRes } from '@/domain/artist';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';

/** The artists as the server last listed them, null while the list isn't cached. Never fetches. */
export function getCachedArtistList(): Artist[] | null {
  const answer = getQueryClient().getQueryData<{ data?: GetArtistListRes }>(
    QUERY_KEYS.artist.list(),
  );
  return answer?.data ? getArtistListResToArtist(answer.data) : null;
}
