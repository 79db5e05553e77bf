import { useFocusEffect, useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { useRecoverSpinRounds } from '@/container/spin';
import { useOpenIntroduced } from '../../onboarding/useOpenIntroduced';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageData,
  useSetAsyncStorageData,
} from '@/core/storage';
import { useCurrentArtistId } from '@/data';
import { useGetSpinStatus, useSpinEnabled } from '@/data/spin';
import { getSpinProgressState, SpinProgressState } from '@/domain/spin';
import type { MainStackParamList } from '@/navigation/main/params';

/** Whether the fan is told of the selected artist's card spin, and where that leads. */
export function useSpinAlert() {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const openIntroduced = useOpenIntroduced();
  const artistId = useCurrentArtistId();
  const doNotShowKey = `${ASYNC_STORAGE_KEY.IsSpinMainBannerDoNotShow}_${artistId}`;

  const { data: status } = useGetSpinStatus(artistId);
  const { isSpinEnabled, refetchIsSpinEnabled } = useSpinEnabled(artistId);
  const doNotShow = useGetAsyncStorageData(doNotShowKey);
  const { mutate: storeDoNotShow } = useSetAsyncStorageData(doNotShowKey);
  const spinProgressState = status ? getSpinProgressState(status) : SpinProgressState.UNAVAILABLE;

  // A spin that was cut short has to be told of, or the fan would miss their card.
  const { recoverSpinRounds } = useRecoverSpinRounds();
  useFocusEffect(() => void recoverSpinRounds());

  // Put away, it comes back when there is something else to tell, such as another card to pick.
  const message = `${artistId} ${spinProgressState} ${status?.inProgressSpinId}`;
  const [dismissed, setDismissed] = useState('');
  if (dismissed && dismissed !== message) setDismissed('');

  const isNews =
    spinProgressState === SpinProgressState.IN_PROGRESS ||
    (spinProgressState === SpinProgressState.AVAILABLE &&
      !doNotShow.isPending &&
      doNotShow.data !== ASYNC_STORAGE_BOOLEAN.TRUE);

  return {
    isSpinAlertVisible: Boolean(isSpinEnabled) && isNews && dismissed !== message,
    spinProgressState,
    onSpinAlertClick: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_WIDGET_POPUP_MAIN, { type: 'spin' });
      setDismissed(message);
      const spinId = status?.inProgressSpinId;
      if (spinId) navigation.navigate('SpinSelectCardScreen', { spinId });
      else void openIntroduced('SPIN');
    },
    onClickSpinAlertClose: () => {
      setDismissed(message);
      storeDoNotShow(ASYNC_STORAGE_BOOLEAN.TRUE);
    },
    refetchIsSpinMainBannerDoNotShow: doNotShow.refetch,
    refetchIsSpinEnabled,
  };
}
