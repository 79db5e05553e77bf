/*
 * Decides when the membership dialog is open, which step it offers and what happens on acceptance.
 * The slot state from `useJoinChannel` picks the offer, and a change of that state or of the
 * broadcast info opens the dialog during render. Accepting either replaces the viewer with the
 * membership page or joins the channel in place and then moves on to the room.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useJoinChannel } from '@/container/rooms';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { MembershipSlotState } from '@/domain/channels';
import type { LiveSessionInfo } from '@/domain/liveSessions';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useArtistStore } from '@/stores';
import type { SendLogEvent } from '../../chat';

/** The one step that leads into the chat, by what the fan's membership has room for. */
const offers = {
  [MembershipSlotState.SUBSCRIPTION_EXPIRED]: {
    type: 'purchase',
    text: 'MEMBERSHIP_DIALOG_SUBSCRIPTION_TYPE_CTA',
  },
  [MembershipSlotState.SLOT_NOT_ENOUGH]: {
    type: 'upgrade',
    text: 'MEMBERSHIP_DIALOG_UPGRADE_TYPE_CTA',
  },
  [MembershipSlotState.SLOT_ENOUGH]: {
    type: 'subscribe',
    text: 'MEMBERSHIP_JOIN_CHANNEL_WITH_MEMBER_CTA',
  },
  [MembershipSlotState.NOT_SET]: undefined,
  [MembershipSlotState.CHANNEL_LIST_NOT_FOUND]: undefined,
};

interface MembershipDialogParams {
  liveSessionInfo: LiveSessionInfo;
  sendLogEvent: SendLogEvent;
}

/**
 * Invites a fan who hasn't joined the member's channel. The dialog comes by itself, and again whenever
 * something has changed for them.
 */
export function useLiveSessionMembershipDialog({
  liveSessionInfo,
  sendLogEvent,
}: MembershipDialogParams) {
  const { t } = useTranslation();
  const navigation = useNavigation<MainScreenProps<'LiveSessionScreen'>['navigation']>();
  const ifStillHere = useIfStillHere();
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.title);
  const { channel } = liveSessionInfo;
  const { slotState, isJoining, joinChannel } = useJoinChannel();

  const [isOpen, setIsOpen] = useState(false);
  // Remembers the inputs of the last check. The info is compared by identity, so a new object with
  // equal contents counts as a change and can open the dialog again.
  const [seen, setSeen] = useState<{ info?: LiveSessionInfo; slotState?: MembershipSlotState }>({});
  const [offer, setOffer] = useState<(typeof offers)[MembershipSlotState]>();
  // True on the first render, since `seen` starts empty. Setting state during render makes React
  // render again at once, and `setSeen` has to come first and unconditionally, or this condition
  // would hold forever.
  if (seen.info !== liveSessionInfo || seen.slotState !== slotState) {
    setSeen({ info: liveSessionInfo, slotState });
    // A slot state without an offer leaves the previous one standing. Going from `SLOT_ENOUGH` to
    // `NOT_SET`, for example, keeps the subscribe text and action in an open dialog.
    if (!channel.isConnected && offers[slotState]) {
      setOffer(offers[slotState]);
      setIsOpen(true);
    }
  }

  const close = () => setIsOpen(false);
  const accept = () => {
    if (!offer) return;
    sendLogEvent(ANALYTICS_EVENT_KEY.CLICK_LIVE_MODAL, { type: offer.type });
    // Purchase and upgrade both happen on another page. `replace` takes the viewer off the stack,
    // so going back from there doesn't return to it.
    if (offer.type !== 'subscribe') {
      return navigation.replace('LiveMembershipScreen', { from: 'live_viewer' });
    }
    const onJoined = () => {
      close();
      sendLogEvent(ANALYTICS_EVENT_KEY.COMPLETE_LIVE_CHANNEL_SUBSCRIBE, { from: 'live' });
      // Joining takes time and the fan may have gone elsewhere meanwhile. Closing and logging
      // happen regardless, but the navigation goes through `ifStillHere`.
      ifStillHere(() => navigation.popTo('BottomTabNavigator', { screen: 'Room' }));
    };
    void joinChannel({ channel, slotState, from: 'live_viewer', onJoined });
  };

  return {
    isLiveSessionMembershipDialogOpen: isOpen,
    // Opens without looking at the slot state. If there has been no offer so far, the button's
    // text is empty and `accept` returns at once.
    openLiveSessionMembershipDialog: () => setIsOpen(true),
    closeLiveSessionMembershipDialog: close,
    dialogButtonInfo: {
      text: offer ? t(offer.text, { artist, member: channel.name }) : '',
      disabled: isJoining,
      onPress: accept,
    },
  };
}
