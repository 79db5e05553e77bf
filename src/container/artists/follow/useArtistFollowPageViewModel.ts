import { useEffect, useEffectEvent } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useWelcomeVossels } from '../welcome/useWelcomeVossels';
import { useFollowArtist } from './useFollowArtist';
import { useFollowedArtists } from './useFollowedArtists';
import { useRefreshCycle } from './useRefreshCycle';
import { useUnfollowArtist } from './useUnfollowArtist';

export function useArtistFollowPageViewModel(navigation: { goBack(): void }, from: string) {
  const artists = useFollowedArtists();
  const { selectedArtistName, refetchMe } = artists;
  const { isRefreshing, setRefreshing } = useRefreshCycle();
  const welcome = useWelcomeVossels(from);
  const follow = useFollowArtist();

  const log = (event: string, properties?: EventProperties) =>
    logEvent(event, { route: from, ...properties });
  const onFirstShown = useEffectEvent(() => log(ANALYTICS_EVENT_KEY.VIEW_FOLLOW));
  useEffect(() => onFirstShown(), []);

  const followAndWelcome = async (artistName: string) => {
    const profile = await follow(artistName);
    const artist = profile?.followingArtists.find(({ name }) => name === artistName);
    if (!profile || artist?.receivedWelcomeVossel) return;
    AppLogger.info('isEligibleForWelcomeVossel: postWelcomeVossel api call');
    await welcome
      .requestWelcomeVossels()
      .catch((error: unknown) => AppLogger.error('PostWelcomeVosselUseCase Error', error));
  };

  const onUnfollowConfirm = useUnfollowArtist((artistName) => {
    setRefreshing(true);
    log(ANALYTICS_EVENT_KEY.CLICK_UNFOLLOW, { target_artist: artistName });
  });

  return {
    artists,
    isRefreshing,
    receivedWelcomeVosselList: welcome.receivedWelcomeVosselList,
    onUnfollowConfirm,
    onFollowPress: (artistName: string) => {
      setRefreshing(true);
      log(ANALYTICS_EVENT_KEY.CLICK_FOLLOW, { target_artist: artistName });
      void refetchMe();
      return followAndWelcome(artistName);
    },
    onWelcomeVosselDropModalCTAPress: () => {
      AppLogger.info('onWelcomeVosselDropModalCTAPress');
      const shown = welcome.receivedWelcomeVosselList;
      const welcome_artists = shown.map(({ artists }) => artists[0] ?? '');
      log(ANALYTICS_EVENT_KEY.CLICK_WELCOMEVOSSEL_CTA, { welcome_artists });
      welcome.closeWelcomeVossels();
    },
    onConfirmPress: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_FOLLOW_CTA, { artist: selectedArtistName });
      navigation.goBack();
    },
    onBackPressed: () => navigation.goBack(),
  };
}
