import { useState } from 'react';
import { ActivityControllerCountMyVosselsByArtistKind as groupings } from '@/constants/serverEnumerations';
import { getQueryClient, QUERY_KEYS, useCurrentArtistId, useRefreshControl } from '@/data';
import { ACTIVITY_RANK_KIND_VALUES } from '@/domain/rankings';

interface ProfileRefresh {
  userId: number;
  isMyProfile: boolean;
}

/** All that a profile may show. */
function keysOf(artistId: string, { userId, isMyProfile }: ProfileRefresh) {
  const { activity, badge, liveChannels } = QUERY_KEYS;
  const whose = { artistId, userId };
  // One's own places and groups are read without an id.
  const counted = { artistId, userId: isMyProfile ? undefined : userId, memberId: undefined };
  return [
    activity.userProfile(whose),
    activity.userFavoriteVossel(whose),
    badge.pinned(whose),
    activity.lastRank(counted),
    ...ACTIVITY_RANK_KIND_VALUES.map((kind) => activity.nearRank({ ...counted, size: 3, kind })),
    ...Object.values(groupings).map((kind) => activity.myVossels({ ...counted, kind })),
    activity.userStatsDaily(whose),
    liveChannels.connectedChannelsByUserId(whose),
    activity.userProfileVisibility(whose),
  ];
}

/** Reads anew what a profile shows. `refreshes` counts, for the sections that have to be tried again. */
export function useProfileRefresh(profile: ProfileRefresh) {
  const artistId = useCurrentArtistId();
  const [refreshes, setRefreshes] = useState(0);
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: keysOf(artistId, profile).map((queryKey) => () => {
      const shown = { queryKey, exact: true, type: 'active' } as const;
      // What is on its way is new enough.
      return getQueryClient().refetchQueries(shown, { cancelRefetch: false });
    }),
  });
  const refresh = () => {
    setRefreshes((count) => count + 1);
    void handleRefresh();
  };
  return { isRefreshing, refresh, refreshes };
}
