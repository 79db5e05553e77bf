/*
 * Decides what a press on a replay leads to: the player at once, or first a dialog that offers to
 * join the channel. After a yes, `joinChannel` does the work and calls back once the server has
 * accepted, and only then does the replay open. The dialog itself doesn't wait for that.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCheckConnectedChannel } from '@/data/channels';
import { useIfSameArtist } from '@/design-system/hooks/useIfStillHere';
import { usePageDialog } from '@/design-system/overlays/dialog';
import { LiveClipAccessType } from '@/domain/liveClips';
import type { RoomVideoItem } from '@/domain/rooms';
import type { MainStackParamList } from '@/navigation/main/params';
import { useJoinChannel } from '../../entry/useJoinChannel';

/**
 * Opens replays. Before one that is for a channel's members it offers to join the channel. A screen has
 * one for all its cards, which come and go while the fan is being asked.
 */
export function useLiveClip() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const ifSameArtist = useIfSameArtist();
  const isConnected = useCheckConnectedChannel();
  const { slotState, isSending, joinChannel } = useJoinChannel();
  const { showDialog, onClose } = usePageDialog();

  const onVideoItemClick = ({ id: videoId, accessType, channel }: RoomVideoItem) => {
    const openReplay = () => navigation.navigate('LiveVideoScreen', { videoId });
    // Only a replay for connected fans whose channel this fan hasn't joined gets past here.
    if (accessType !== LiveClipAccessType.CONNECTED || isConnected(channel.id)) {
      openReplay();
      return;
    }

    const member = channel.name;
    // Runs after the server's answer, when the fan may have moved on, so opening goes through
    // `ifSameArtist`. The event stands outside it because the channel has been joined either way.
    const onJoined = () => {
      ifSameArtist(openReplay);
      const properties = { member, from: 'video', video_id: videoId };
      logEvent(ANALYTICS_EVENT_KEY.COMPLETE_LIVE_CHANNEL_SUBSCRIBE, properties);
    };
    logEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_MEMBER_CHANNEL_VIDEO, { member });
    showDialog({
      title: t('LIVE_MEMBERSHIP_ONLY_DIALOG_TITLE'),
      description: t('LIVE_MEMBERSHIP_ONLY_DIALOG_DESCRIPTION', { Member: member }),
      buttonVariant: 'double',
      onLeftButtonPress: onClose,
      // The join isn't awaited, so the dialog closes at once. `slotState` is the one from the
      // render in which the card was pressed. Without room in the membership, `joinChannel` opens
      // the plans instead and `onJoined` doesn't run.
      onRightButtonPress: () => {
        logEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_MEMBER_CHANNEL_VIDEO_CTA, { member });
        void joinChannel({ channel, slotState, from: 'video_viewer', videoId, onJoined });
        onClose();
      },
    });
  };

  return { isSending, onVideoItemClick };
}
