import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { AppLogger } from '@/core/logger';
import {
  useCheckMembershipSlot,
  usePostConnectChannel,
  whenChannelsAreFresh,
} from '@/data/channels';
import { MembershipSlotState, type Channel } from '@/domain/channels';
import type { MainStackParamList } from '@/navigation/main/params';
import { ArtistStore, ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';

interface Offer {
  channel: Pick<Channel, 'id' | 'name'>;
  /** As it stood when the fan was asked. */
  slotState: MembershipSlotState;
  /** Where the plans are opened from, for events, and the replay that led there. */
  from: string;
  videoId?: number;
  /** At once, and also when the fan has turned to another page meanwhile. */
  onJoined?(): void;
}

/**
 * Joins a member's channel, or opens the plans when the fan's membership has no room for it. It runs once
 * at a time, until the app knows of the new channel; `isSending` ends with the server's answer.
 */
export function useJoinChannel() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const slotState = useCheckMembershipSlot();
  const { mutateAsync: connectChannel, isPending: isSending } = usePostConnectChannel();

  const [isJoining, joinChannel] = useOneAtATime(async (offer: Offer) => {
    const { channel, from, videoId, onJoined } = offer;
    if (
      offer.slotState === MembershipSlotState.SUBSCRIPTION_EXPIRED ||
      offer.slotState === MembershipSlotState.SLOT_NOT_ENOUGH
    ) {
      navigation.navigate('LiveMembershipScreen', { from, videoId });
    }
    if (offer.slotState !== MembershipSlotState.SLOT_ENOUGH) return;

    const { showToast } = useToastStore.getState();
    const artistId = ArtistStore.getState().getCurrentArtist();
    try {
      await connectChannel({ artistId, channelIds: [channel.id] });
    } catch (failure) {
      AppLogger.error('The channel was not joined', failure);
      showToast({ type: ToastStatus.INFO, message: t('CHANNEL_CONNECT_ERROR_TOAST_TEXT') });
      return;
    }
    onJoined?.();
    const message = t('CHANNEL_JOIN_TOAST_TEXT', { member: channel.name });
    showToast({ type: ToastStatus.SUCCESS, message });
    await whenChannelsAreFresh(artistId);
  });

  return { slotState, isJoining, isSending, joinChannel };
}
