/*
 * Asks the server whether the user is banned from broadcasts, and opens a broadcast only after a
 * clear answer. `checkLiveSessionBan` shows the message itself and then fails, so its callers only
 * have to stop. The kind of error tells them whether it was a ban or a check that didn't succeed.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetUserBanStatus } from '@/data/user/useGetUserBanStatus';
import { useIfSameArtist } from '@/design-system/hooks/useIfStillHere';
import type { LiveSessionItem } from '@/domain/liveSessions';
import type { MainStackParamList } from '@/navigation/main/params';
import { ToastStatus, useToastStore } from '@/stores';
import { convertISO8601ToFormattedDate } from '@/utils/time';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { withinTime } from '@/utils/withinTime';

/** The user may not take part in broadcasts. Any other failure only says that nobody knows. */
export class LiveBanError extends Error {}

/** Stands before a broadcast, and before the chat of a replay. */
export function useCheckLiveSessionBanStatus() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const ifSameArtist = useIfSameArtist();
  const { checkBanStatus } = useGetUserBanStatus();

  // The answer may come late, so the message goes through `ifSameArtist` like the way into the
  // broadcast.
  const inform = (message: string) =>
    ifSameArtist(() => useToastStore.getState().showToast({ type: ToastStatus.INFO, message }));

  /** Ends when the user may enter. Otherwise they have been told why not, and it fails. */
  const checkLiveSessionBan = async (): Promise<void> => {
    // A failed request and one that takes too long both end here. The failure is passed on as it
    // is, so it isn't taken for a ban, but it keeps the user out all the same.
    const status = await withinTime(checkBanStatus(), TIME_LIMIT.reading).catch((failure) => {
      inform(t('NETWORK_CONNECTION_ERROR_TOAST_TEXT'));
      throw failure;
    });
    if (!status.isLiveSessionBanned) return;
    const end = status.liveSessionExpiresAt;
    // A ban without an end shows '-' in place of the date.
    const date = end ? convertISO8601ToFormattedDate(end, 'yyyy.MM.dd HH:mm') : '-';
    inform(t('LIVE_SESSION_BANNED_TOAST_TEXT', { date }));
    throw new LiveBanError();
  };

  // Runs one at a time, so that pressing again during the check doesn't open the broadcast twice.
  const [, handleLiveSessionItemPress] = useOneAtATime(async ({ id, channel }: LiveSessionItem) => {
    try {
      await checkLiveSessionBan();
    } catch (failure) {
      // Only a real ban is logged. Nothing is shown here, as the user has already been told in
      // both cases.
      if (failure instanceof LiveBanError) {
        const properties = { member: channel.name, live_id: id, type: 'live' };
        logEvent(ANALYTICS_EVENT_KEY.BAN_LIVE_CHAT, properties);
      }
      return;
    }
    ifSameArtist(() => navigation.navigate('LiveSessionScreen', { liveSessionId: id }));
  });

  return { checkLiveSessionBan, handleLiveSessionItemPress };
}
