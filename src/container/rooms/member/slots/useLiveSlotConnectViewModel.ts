/*
 * Keeps the fan's choice of channels, works out how many slots are free and joins the chosen ones
 * in a single request. The subscription and the channel list are the source: candidates, free
 * slots and the valid part of the choice are derived from them at each render, and just the raw
 * choice is state. Success and failure both lead back to the screen before.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useCurrentArtistId, useReadTogether } from '@/data';
import { channelListQuery, useGetChannelList, usePostConnectChannel } from '@/data/channels';
import { mySubscriptionQuery, useGetSubscription } from '@/data/memberships';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { ChannelListType, type Channel } from '@/domain/channels';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';

const FROM = { from: 'live' };

/** Several channels for the free slots of the fan's membership, joined in one go. */
export function useLiveSlotConnectViewModel() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const ifStillHere = useIfStillHere();
  const artistId = useCurrentArtistId();

  useReadTogether(mySubscriptionQuery(artistId), channelListQuery(artistId));
  const { data: subscription } = useGetSubscription();
  const { data: channels = [], isLoading } = useGetChannelList(artistId, ChannelListType.ALL);
  const { mutateAsync: connectChannels } = usePostConnectChannel();

  const candidates = channels.filter(({ isConnected }) => !isConnected);
  // Slots paid for, less those in use: a quantity of 5 with 8 channels, 6 of them not joined,
  // leaves 5 - 2 = 3. A missing quantity counts as 0, so the result can be negative, and then
  // nothing can be added.
  const available = (subscription.quantity ?? 0) - (channels.length - candidates.length);
  const [chosen, setChosen] = useState<readonly Channel[]>([]);
  // The channels may change under the fan.
  const selected = chosen.filter((one) => candidates.some(({ id }) => id === one.id));

  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_MULTI_MEMBER_FILTER, FROM), []);

  const [isConnecting, connect] = useOneAtATime(async () => {
    const members = selected.map(({ name }) => name);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MULTI_MEMBER_FILTER_CTA, { ...FROM, members });
    try {
      await connectChannels({ artistId, channelIds: selected.map(({ id }) => id) });
      // Goes back just when the fan is still on this screen; otherwise it would close another one.
      ifStillHere(() => navigation.goBack());
    } catch (failure) {
      AppLogger.error('The channels were not joined', failure);
      ifStillHere(() => navigation.goBack());
      // Outside the check above, so the toast appears even if the fan has left.
      const message = t('CHANNEL_CONNECT_ERROR_TOAST_TEXT');
      useToastStore.getState().showToast({ type: ToastStatus.INFO, message });
    }
  });

  return {
    isLoading,
    candidates,
    selected,
    available,
    isConnecting,
    choose: (channel: Channel) => {
      // A shorter list means the channel was selected, so the press removes it. Otherwise it is
      // added while a slot is free, and ignored when none is.
      const others = selected.filter(({ id }) => id !== channel.id);
      if (others.length < selected.length) setChosen(others);
      else if (selected.length < available) setChosen([...selected, channel]);
    },
    clear: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MULTI_MEMBER_FILTER_RESET, FROM);
      setChosen([]);
    },
    connect,
  };
}
