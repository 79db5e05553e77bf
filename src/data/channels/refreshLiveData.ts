import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';
import { channelListQuery } from './channelListQuery';

/** Reads everything anew that depends on the channels that the user has joined. */
export function refreshLiveData(): void {
  void getQueryClient().invalidateQueries({
    queryKey: QUERY_KEYS.liveRefreshGroup,
    // Also what no screen shows: the next one would show its old data first.
    refetchType: 'all',
  });
}

/**
 * Ends when the artist's channels are known as they are now. Until then they still offer to join a channel
 * that the user has just joined. A failed read ends it too.
 */
export const whenChannelsAreFresh = (artistId: string): Promise<unknown> =>
  getQueryClient()
    .fetchQuery(channelListQuery(artistId))
    .catch(() => undefined);
