import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useAttendanceDialog } from '@/container/attendance';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
} from '@/core/storage';
import { useGetMe } from '@/data';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { useDialogStore } from '@/design-system/overlays/dialog/useDialogStore';
import type { MainStackParamList } from '@/navigation/main/params';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { ArtistStore, SharedUIStore, useArtistStore, useSharedUIStore } from '@/stores';
import { findFirstPurchaseOffer, openFirstPurchaseSheet } from './firstPurchaseOffer';
import { useUpgradeConsent } from './useUpgradeConsent';

const isTrue = async (key: string) =>
  (await getLocalAsyncStorageData(key)) === ASYNC_STORAGE_BOOLEAN.TRUE;

/** A link is on its way to its page, or something lies over the tab already. */
const isTaken = () => {
  const { pendingDeeplink, deeplink, bottomSheetState } = SharedUIStore.getState();
  return (
    Boolean(pendingDeeplink || deeplink) || bottomSheetState || useDialogStore.getState().isVisible
  );
};

/**
 * What comes up by itself when the tab comes into view, one at a time: the question for consent to the new
 * chain, the daily check-in once a day, or the offer for a first purchase. A link may ask for the check-in.
 */
export function useNewsTabBottomSheetAndDialog({
  route,
  navigation,
}: BottomTabScreenProps<HomeTabParamList, 'Main'>) {
  const mainStack = useNavigation<NavigationProp<MainStackParamList>>();
  const artist = useArtistStore(({ currentArtistInfo }) => currentArtistInfo!);
  const { meData, refetch: refetchMeData } = useGetMe();
  const attendance = useAttendanceDialog();
  const { hasAgreed, isAnswering, ask, ...upgrade } = useUpgradeConsent();
  /** The offer is the first thing that comes up, or doesn't come until the next start. */
  const mayOffer = useRef(true);

  const showCheckIn = (day: number | undefined) => {
    mayOffer.current = false;
    attendance.showAttendanceDialog();
    const seenKey = `${ASYNC_STORAGE_KEY.IsAttendanceDialogSeen}_${artist.id}_${day}`;
    void setLocalAsyncStorageData(seenKey, ASYNC_STORAGE_BOOLEAN.TRUE);
  };

  const isFree = useIsFree();
  const isAskedFor = route.params?.showAttendanceDialog === 'true';
  const isReady = isFree && !isAskedFor && !attendance.isAttendanceLoading && Boolean(meData);

  const prompt = useEffectEvent(async () => {
    // The fan may have gone on during each wait.
    const isStillTheTime = () =>
      navigation.isFocused() &&
      ArtistStore.getState().currentArtistInfo?.id === artist.id &&
      !isTaken();
    if (!meData || isAnswering || !isStillTheTime()) return;

    const hasAnswered =
      meData.marketingConsentDate !== undefined ||
      (await isTrue(ASYNC_STORAGE_KEY.UserMarketingConsentOptinSeen));
    if (!hasAnswered || !isStillTheTime()) return;
    if (!hasAgreed) return ask();

    const day = attendance.nowStageIndex;
    const seenKey = `${ASYNC_STORAGE_KEY.IsAttendanceDialogSeen}_${artist.id}_${day}`;
    if (attendance.isAttendanceTarget && !(await isTrue(seenKey))) {
      if (isStillTheTime()) showCheckIn(day);
      return;
    }

    if (!mayOffer.current) return;
    const offer = await findFirstPurchaseOffer(meData, artist);
    if (!isStillTheTime()) return;
    mayOffer.current = false;
    if (offer) openFirstPurchaseSheet(offer, () => mainStack.navigate('Shop'));
  });
  useEffect(() => {
    if (isReady) void prompt();
    // The next day may begin in front of the fan, or while the app lies in the background.
  }, [isReady, artist.id, attendance.nowStageIndex]);

  const answerLink = useEffectEvent(async () => {
    const { data } = await attendance.refetchAttendance();
    // Home may have turned to another of its tabs, but not the fan to another page.
    if (data && navigation.getParent()?.isFocused()) showCheckIn(data.nowStageIndex);
    // Else the same link would do nothing the next time.
    navigation.setParams({ showAttendanceDialog: undefined });
  });
  useEffect(() => {
    if (isAskedFor) void answerLink();
  }, [isAskedFor, artist.id]);

  return { ...upgrade, refetchMeData, refetchAttendance: attendance.refetchAttendance };
}

/** Whether the tab is in front and nothing lies over it. */
function useIsFree(): boolean {
  const isInFront = useIsInFront();
  const isDialogVisible = useDialogStore(({ isVisible }) => isVisible);
  const isWaiting = useSharedUIStore(
    ({ pendingDeeplink, bottomSheetState }) => bottomSheetState || pendingDeeplink !== undefined,
  );
  return isInFront && !isDialogVisible && !isWaiting;
}
