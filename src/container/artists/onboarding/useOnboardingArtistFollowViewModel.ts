import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { UserAuthState } from '@/core/session';
import { ASYNC_STORAGE_BOOLEAN, ASYNC_STORAGE_KEY, setLocalAsyncStorageData } from '@/core/storage';
import { getCachedMe } from '@/data';
import { useAuth } from '@/data/session';
import { ArtistStore, AuthStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { usePostArtistUnfollow } from '../artistsApi';
import { showLastArtistToast } from '../follow/showLastArtistToast';
import { useFollowArtist } from '../follow/useFollowArtist';
import { useFollowedArtists } from '../follow/useFollowedArtists';
import { useRefreshCycle } from '../follow/useRefreshCycle';
import { useWelcomeVossels } from '../welcome/useWelcomeVossels';

export const ROUTE = 'signup';

const log = (event: string, properties?: EventProperties) =>
  logEvent(event, { route: ROUTE, ...properties });

/** Opens the app on the artist whom the user followed first. */
function endOnboarding() {
  void setLocalAsyncStorageData(ASYNC_STORAGE_KEY.IsNewUser, ASYNC_STORAGE_BOOLEAN.TRUE);
  const first = getCachedMe()?.followingArtists[0];
  // Before the state, so that the app never opens without an artist.
  if (first) ArtistStore.getState().setSelectedArtistName(first.name);
  AuthStore.getState().setUserState(UserAuthState.USER_ONBOARDED);
}

export function useOnboardingArtistFollowViewModel() {
  const { t } = useTranslation();
  const { updateProfile } = useAuth();
  const artists = useFollowedArtists();
  const { artistFollowStatus, artistStringList, refetchMe } = artists;
  const { isRefreshing, setRefreshing } = useRefreshCycle();
  const welcome = useWelcomeVossels(ROUTE);
  const follow = useFollowArtist();
  const { unfollow } = usePostArtistUnfollow();

  useEffect(() => log(ANALYTICS_EVENT_KEY.VIEW_FOLLOW), []);

  const unfollowArtist = async (artistId: string) => {
    try {
      await unfollow({ artistId });
    } catch {
      return; // The refresh shows that the artist is still followed.
    }
    await updateProfile().catch((error: unknown) => AppLogger.error('fetchProfile Error', error));
  };

  const refresh = () => {
    setRefreshing(true);
    void refetchMe();
  };
  const onFollowPress = (artistName: string) => {
    log(ANALYTICS_EVENT_KEY.CLICK_FOLLOW, { target_artist: artistName });
    refresh();
    return follow(artistName);
  };
  const onUnfollowConfirm = (artistName: string) => {
    if (!artistFollowStatus.includes(artistName)) return;
    if (artistFollowStatus.length === 1) return showLastArtistToast(t);
    void unfollowArtist(artistName);
    log(ANALYTICS_EVENT_KEY.CLICK_UNFOLLOW, { target_artist: artistName });
    refresh();
  };

  const [, getWelcomeVossels] = useOneAtATime(async () => {
    AppLogger.info('GetWelcomeVosselButton Pressed');
    log(ANALYTICS_EVENT_KEY.CLICK_FOLLOW_CTA);
    setRefreshing(true);
    try {
      const hasCards = await welcome.requestWelcomeVossels();
      setRefreshing(false);
      if (!hasCards) endOnboarding();
    } catch (error) {
      AppLogger.error('PostWelcomeVosselUseCase Error', error);
      // The cards may have come all the same, with an answer that got lost.
      const followed = getCachedMe()?.followingArtists ?? [];
      if (followed.some(({ receivedWelcomeVossel }) => receivedWelcomeVossel)) endOnboarding();
    }
  });

  return {
    artists,
    isRefreshing,
    receivedWelcomeVosselList: welcome.receivedWelcomeVosselList,
    onFollowPress,
    onUnfollowConfirm,
    onGetWelcomeVosselButtonPress: () => {
      if (artistFollowStatus.length > 0) void getWelcomeVossels();
    },
    onWelcomeVosselDropModalCTAPress: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_WELCOMEVOSSEL_CTA, {
        welcome_artists: welcome.receivedWelcomeVosselList.map(({ artists: [first = ''] }) =>
          artistStringList.indexOf(first),
        ),
      });
      endOnboarding();
    },
  };
}
