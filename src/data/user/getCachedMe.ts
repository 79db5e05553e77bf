import {
  userDetailWithFollowingArtistDtoToMe,
  type Me,
  type UserDetailWithFollowingArtistDto,
} from '@/domain/user';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';

/** The signed-in user as the server last described them, null while nobody is cached. Never fetches. */
export function getCachedMe(): Me | null {
  const answer = getQueryClient().getQueryData<{ data?: UserDetailWithFollowingArtistDto }>(
    QUERY_KEYS.users.me(),
  );
  return answer?.data ? userDetailWithFollowingArtistDtoToMe(answer.data) : null;
}
