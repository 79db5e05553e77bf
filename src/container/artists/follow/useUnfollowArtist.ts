import { useTranslation } from 'react-i18next';
import { isOutage } from '@/core/api';
import { AppLogger } from '@/core/logger';
import { pushAudience } from '@/core/push';
import { getCachedMe, getQueryClient, meQuery } from '@/data';
import { useAuth } from '@/data/session';
import { ArtistStore, ToastStatus, useToastStore } from '@/stores';
import { inOrder } from '@/utils/inOrder';
import { wait } from '@/utils/wait';
import { useGetSubscriptionByArtist, usePostArtistUnfollow } from '../artistsApi';
import { showLastArtistToast } from './showLastArtistToast';

/** The picture of another artist covers the app, so the user first sees that the unfollow worked. */
const SELECT_AFTER_MS = 1000;

const cachedNames = () => getCachedMe()?.followingArtists.map(({ name }) => name) ?? [];

/** Asks the server only when the user has not been read since the last change. */
async function followedNames() {
  await getQueryClient().fetchQuery(meQuery);
  return cachedNames();
}

function selectAmong(followed: string[]) {
  const { selectedArtistName, setSelectedArtistName } = ArtistStore.getState();
  const next = followed.includes(selectedArtistName) ? selectedArtistName : followed[0];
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
    let lost: unknown;
    try {
      await unfollow({ artistId });
    } catch (failure) {
      if (!isOutage(failure)) throw failure;
      lost = failure;
    }
    // Until the user has been read again, nobody may rely on whom they followed before.
    await getQueryClient().invalidateQueries({ ...meQuery, refetchType: 'none' });
    if (lost && (await followedNames()).includes(artistId)) throw lost;
    void pushAudience.addTag(artistId, 'false');
  };

  const takeTurn = async (artistName: string) => {
    try {
      const followed = await followedNames();
      if (!followed.includes(artistName)) return;
      if (followed.length === 1) return showLastArtistToast(t);
      await unfollowUnlessMember(artistName);
    } catch (failure) {
      const reason = isOutage(failure)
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
    selectAmong(cachedNames().filter((name) => name !== artistName));
    await refresh;
  };

  return (artistName: string) => void inTurn(() => takeTurn(artistName));
}
