/*
 * Gives one action that joins a channel or asks whether to leave it, and two flags that tell how
 * far the change is. Leaving runs from the dialog: its right button sends the request, and the
 * answer decides whether the dialog closes.
 */
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useCurrentArtistId } from '@/data';
import { usePostDisconnectChannel, whenChannelsAreFresh } from '@/data/channels';
import { refusalOf } from '@/data/refusals';
import { usePageDialog } from '@/design-system/overlays/dialog';
import type { Channel } from '@/domain/channels';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useJoinChannel } from '../../entry/useJoinChannel';

/** Joins the member's channel, or leaves it after a question. */
export function useChannelMembership(channel: Channel) {
  const { t } = useTranslation();
  const artistId = useCurrentArtistId();
  const { slotState, isJoining, isSending, joinChannel } = useJoinChannel();
  const { mutateAsync: disconnectChannel, isPending: isDisconnecting } = usePostDisconnectChannel();
  const { showDialog, onClose } = usePageDialog();

  // Logged with true after a refusal with 400 and with false after a real leave. Other failures
  // log no event.
  const logLeaving = (isTooEarly: boolean) =>
    logEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_CHANNEL_MEMBER_OUT, {
      member: channel.name,
      under_7days_boolean: isTooEarly,
    });

  const [isLeaving, leaveChannel] = useOneAtATime(async () => {
    try {
      await disconnectChannel({ channelId: channel.id });
    } catch (failure) {
      AppLogger.error('The channel was not left', failure);
      // Anything else may pass: the question stays, to be answered again.
      if (refusalOf(failure) !== 400) return;
      // A 400 will not change by asking again now, so the question goes and a toast gives the
      // reason.
      onClose();
      const message = t('LIVE_CHANNEL_CAN_NOT_LEAVE_YET_TOAST_TEXT');
      useToastStore.getState().showToast({ type: ToastStatus.INFO, message });
      logLeaving(true);
      return;
    }
    // Closed before the wait below, so the fan does not face an answered question.
    onClose();
    logLeaving(false);
    // Awaited so that the change lasts until the channels are read again; otherwise the button
    // could offer to leave a channel already left.
    await whenChannelsAreFresh(artistId);
  });

  const askToLeave = () =>
    showDialog({
      title: t('LIVE_CHANNEL_LEAVE_TEXT'),
      description: t('LIVE_CHANNEL_LEAVE_DIALOG_DESCRIPTION'),
      buttonVariant: 'double',
      onLeftButtonPress: onClose,
      onRightButtonPress: () => void leaveChannel(),
    });

  return {
    isChanging: isJoining || isLeaving,
    /** Ends with the server's answer, before the app knows the channel as it is then. */
    isSending: isSending || isDisconnecting,
    joinOrLeave: () => {
      if (channel.isConnected) askToLeave();
      else void joinChannel({ channel, slotState, from: 'channel' });
    },
  };
}
