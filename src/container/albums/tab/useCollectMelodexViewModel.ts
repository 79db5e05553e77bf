import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { remoteConfigQuery, useSuspenseArtistRemoteConfig } from '@/core/remoteConfig';
import {
  artistQuery,
  meQuery,
  useCurrentArtistId,
  useReadTogether,
  useRefreshControl,
  useSuspenseGetMe,
} from '@/data';
import { links } from '@/platform/links';
import { useNeedUpdateStore } from '@/stores';
import { useGetLocalMelodexList } from '../data/useGetLocalMelodexList';
import { melodexListQuery, useGetMelodexList } from '../data/useGetMelodexList';

const BANNER = 'collect_melodex_banner';

export function useCollectMelodexViewModel() {
  const artistId = useCurrentArtistId();
  useReadTogether(
    meQuery,
    artistQuery(melodexListQuery, artistId),
    remoteConfigQuery({ key: `${BANNER}_${artistId}` }),
  );
  // The albums lie in a folder of the user.
  useSuspenseGetMe();
  const { serverMelodexList, refetchServerMelodexList } = useGetMelodexList();
  const banner = useSuspenseArtistRemoteConfig(BANNER, artistId);
  const { melodexList, refetchLocalMelodexList } = useGetLocalMelodexList(serverMelodexList);

  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [
      async () => {
        await refetchServerMelodexList();
        await refetchLocalMelodexList();
      },
      banner.refetch,
    ],
  });
  const refresh = useEffectEvent(() => void handleRefresh());
  useEffect(() => refresh(), [artistId]);

  const { needUpdateMelodexList, setNeedUpdateMelodexList } = useNeedUpdateStore();
  useEffect(() => {
    if (!needUpdateMelodexList) return;
    setNeedUpdateMelodexList(false);
    refresh();
  }, [needUpdateMelodexList, setNeedUpdateMelodexList]);

  const isEmpty = melodexList.length === 0;
  const logView = useEffectEvent(() =>
    logEvent(
      isEmpty ? ANALYTICS_EVENT_KEY.VIEW_MELODEX_EMPTY : ANALYTICS_EVENT_KEY.VIEW_MELODEX_LIST,
    ),
  );
  useEffect(() => logView(), []);

  const handleBannerClick = () => {
    if (!banner.data) return;
    links.open(banner.data).catch((error: unknown) => AppLogger.error('cannot open', error));
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MELODEX_NOW_PURCHASE_BANNER, {
      from: isEmpty ? 'empty' : 'collected',
    });
  };

  return {
    melodexList,
    isRefreshing,
    onRefresh: () => void handleRefresh(),
    banner: { bannerLink: banner.data, handleBannerClick },
  };
}
