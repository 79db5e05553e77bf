/*
 * Two effects lead to the same dialog. The first runs once the screen is in front and both the
 * attendance and the fan's data are there; it goes through several checks before it shows
 * anything. The second answers the route's showAttendanceDialog parameter without those checks.
 * Both end in show, which stores a mark for the artist and the day, and that mark keeps the first
 * effect quiet from then on.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useEffect, useEffectEvent } from 'react';
import { useAttendanceDialog } from '@/container/attendance';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
} from '@/core/storage';
import { useCurrentArtistId, useGetMe } from '@/data';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { useDialogStore } from '@/design-system/overlays/dialog/useDialogStore';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { ArtistStore, SharedUIStore } from '@/stores';

const isTrue = async (key: string) =>
  (await getLocalAsyncStorageData(key)) === ASYNC_STORAGE_BOOLEAN.TRUE;

/**
 * Opens the daily check-in by itself: once for each artist and day, and whenever a link asks for it. It
 * comes after the questions that a fan is asked at first.
 */
export function useCheckInOffer({
  route,
  navigation,
}: BottomTabScreenProps<HomeTabParamList, 'Main'>) {
  const attendance = useAttendanceDialog();
  const { isAttendanceLoading, isAttendanceTarget, nowStageIndex } = attendance;
  const artistId = useCurrentArtistId();
  const { meData } = useGetMe();
  const isReady = useIsInFront() && !isAttendanceLoading && meData !== undefined;
  const isAskedFor = route.params?.showAttendanceDialog === 'true';
  // For artist 7 and day 3 the key ends in "_7_3", so another day or another artist has a mark of
  // its own.
  const seenKey = (day: number | undefined) =>
    `${ASYNC_STORAGE_KEY.IsAttendanceDialogSeen}_${artistId}_${day}`;

  const show = (day: number | undefined) => {
    attendance.showAttendanceDialog();
    void setLocalAsyncStorageData(seenKey(day), ASYNC_STORAGE_BOOLEAN.TRUE);
  };

  const offer = useEffectEvent(async () => {
    if (!isAttendanceTarget || SharedUIStore.getState().pendingDeeplink) return;
    // A date in the fan's data settles this without a read; storage is asked only when there is
    // none.
    const hasAnswered =
      meData?.marketingConsentDate !== undefined ||
      (await isTrue(ASYNC_STORAGE_KEY.UserMarketingConsentOptinSeen));
    if (!hasAnswered || !meData?.hasAgreedToAbs || (await isTrue(seenKey(nowStageIndex)))) return;
    // The fan may have gone on meanwhile.
    const isSameArtist = ArtistStore.getState().currentArtistInfo?.id === artistId;
    // The awaits above take time, so the stores and the focus are read at this moment, while
    // artistId is still the one from the start of the call.
    if (!isSameArtist || !navigation.isFocused() || useDialogStore.getState().isVisible) return;
    show(nowStageIndex);
  });
  useEffect(() => {
    if (isReady) void offer();
  }, [isReady, artistId]);

  const answerLink = useEffectEvent(async () => {
    // Else the same link would do nothing the next time.
    navigation.setParams({ showAttendanceDialog: undefined });
    // The day is taken from this new answer, since the rendered nowStageIndex may not have been
    // loaded yet when a link opens the screen.
    const { data } = await attendance.refetchAttendance();
    show(data?.nowStageIndex);
  });
  useEffect(() => {
    if (isAskedFor) void answerLink();
  }, [isAskedFor]);

  return attendance;
}
