import { isAxiosError } from 'axios';
import { useTranslation } from 'react-i18next';
import { AppLogger } from '@/core/logger';
import { pushAudience } from '@/core/push';
import { getCachedMe } from '@/data';
import { useAuth } from '@/data/session';
import { ArtistStore, ToastStatus, useToastStore } from '@/stores';
import { inOrder } from '@/utils/inOrder';
import { wait } from '@/utils/wait';
import { useGetSubscriptionByArtist, usePostArtistUnfollow } from '../artistsApi';
import { showLastArtistToast } from './showLastArtistToast';

/** The picture of another artist covers the app, so the user first sees that the unfollow worked. */
const SELECT_AFTER_MS = 1000;

const followedNames = () => getCachedMe()?.followingArtists.map(({ name }) => name) ?? [];

function selectAmongTheRest(unfollowed: string) {
  const rest = followedNames().filter((name) => name !== unfollowed);
  const { selectedArtistName, setSelectedArtistName } = ArtistStore.getState();
  const next = rest.includes(selectedArtistName) ? selectedArtistName : rest[0];
  if (next) setSelectedArtistName(next);
}

/**
 * One at a time, also across two visits of the page: each turn sees whom the one before has left, so
 * that one artist stays, however quickly the user presses.
 */
const inTurn = inOrder();

/**
 * Unfollows an artist, unless it is the last one or the user is its member. An artist who was selected
 * hands over to the first of the rest.
 */
export function useUnfollowArtist(onUnfollowed: (artistName: string) => void) {
  const { t } = useTranslation();
  const { updateProfile } = useAuth();
  const { unfollow } = usePostArtistUnfollow();
  const { getSubscriptionStatus } = useGetSubscriptionByArtist();

  const unfollowUnlessMember = async (artistId: string) => {
    const status = await getSubscriptionStatus(artistId);
    if (status && status !== 'EXPIRED') throw new Error('Subscription active');
    await unfollow({ artistId });
    void pushAudience.addTag(artistId, 'false');
  };

  const takeTurn = async (artistName: string) => {
    const followed = followedNames();
    if (!followed.includes(artistName)) return;
    if (followed.length === 1) return showLastArtistToast(t);

    try {
      await unfollowUnlessMember(artistName);
    } catch (failure) {
      const isUnanswered = isAxiosError(failure) && !failure.response;
      const reason = isUnanswered
        ? 'CONTENTS_LOAD_FAILED_DESC'
        : 'CANNOT_UNFOLLOW_MEMBERSHIP_SUBSCRIPTION';
      useToastStore.getState().showToast({ type: ToastStatus.INFO, message: t(reason) });
      return;
    }
    onUnfollowed(artistName);
    const refresh = updateProfile().catch((error: unknown) =>
      AppLogger.error('fetchProfile Error', error),
    );
    await wait(SELECT_AFTER_MS);
    selectAmongTheRest(artistName);
    await refresh;
  };

  return (artistName: string) => void inTurn(() => takeTurn(artistName));
}
