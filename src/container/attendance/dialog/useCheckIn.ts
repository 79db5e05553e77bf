/*
 * Turns the presses in the attendance dialog into a visit to the result screen, a toast, or
 * nothing. A press is logged first; then either the result is already known and opens at once, or
 * the card is requested through one shared receiving function and the result opens when its token
 * id arrives. A ref tells that function whether the dialog is still mounted when the answer comes,
 * because only then may it navigate or show a toast.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { invalidateArtistQueries, QUERY_KEYS } from '@/data';
import { refreshCardSummaries } from '@/data/cards';
import { usePostChallengeClaimReward, usePostCompleteChallenge } from '@/data/challenges';
import { AttendanceStatus, type AttendanceList } from '@/domain/attendance';
import type { MainStackParamList } from '@/navigation/main/params';
import type { AttendanceChallengeResultParams } from '@/navigation/main/params/challenges';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getChallengeType, getLogAttendanceToday, LOGGED_STATUS } from '../attendanceEvents';
import { refreshAttendance } from '../useGetAttendance';
import { receiveDailyCard } from './receiveDailyCard';

/**
 * The part of the screen's params that differs from press to press. The name of the current day
 * and the type of the attendance are added in openResult.
 */
type DayResult = Pick<
  AttendanceChallengeResultParams,
  'attendanceNo' | 'tokenId' | 'isSuccess' | 'needAnimation' | 'from'
>;

/** What the presses in the dialog do. Each day that is over leads to its result. */
export function useCheckIn(attendance: AttendanceList, closeDialog: () => void) {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const showToast = useToastStore((state) => state.showToast);
  const { postCompleteChallenge } = usePostCompleteChallenge();
  const { postChallengeClaimReward } = usePostChallengeClaimReward();
  // A ref and not state, because a request that began before the dialog closed must see the
  // present value when it ends, not the one from its own render.
  const isOpen = useRef(false);
  useEffect(() => {
    // Set here and not just as the initial value, so that it is true again if React runs the
    // cleanup and then the effect once more.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const { nowStage, nowStageIndex, nowStageEndAt, stages } = attendance;
  const attendance_type = getChallengeType(attendance);

  const openResult = (result: DayResult) => {
    // Names the current day, even when the result that opens belongs to another one. The day that
    // opens is told by attendanceNo.
    const curr_attendanceName = getLogAttendanceToday(nowStage?.title);
    navigation.navigate('AttendanceChallengeResultScreen', {
      curr_attendanceName,
      attendance_type,
      ...result,
    });
    closeDialog();
  };

  // Both ways to a card, the button and a completed day without one, go through this one function,
  // so they share its busy flag.
  const [isCheckingIn, receiveCard] = useOneAtATime(
    async (attendanceNo: number, from: DayResult['from']) => {
      const requests = { postCompleteChallenge, postChallengeClaimReward };
      try {
        const tokenId = await receiveDailyCard(attendance, attendanceNo, requests);
        refreshCardSummaries();
        void invalidateArtistQueries({ queryKeys: QUERY_KEYS.news.forMain });
        const result = { attendanceNo, tokenId, isSuccess: true, needAnimation: true, from };
        // If the dialog was closed during the wait, the fan is not pulled to another screen. The
        // attendance is marked for a new reading instead, so that the received card shows there.
        if (isOpen.current) openResult(result);
        else refreshAttendance();
      } catch (failure) {
        // receiveDailyCard has by now asked the server whether the card was given after all, so a
        // refusal alone doesn't lead here when that reading shows the card.
        AppLogger.debug('The daily card could not be received', failure);
        if (isOpen.current) showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
      }
    },
  );

  const checkIn = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ATTENDANCE_ITEM, {
      attendance_today: getLogAttendanceToday(nowStage?.title) ?? 'attendance',
      attendance_name: getLogAttendanceToday(nowStage?.title),
      status: nowStage ? LOGGED_STATUS[nowStage.status] : null,
      attendance_type,
      type: 'cta',
    });
    // The dialog may stay open past the end of the day it was read for. Such a press requests
    // nothing and opens the failed result. An end that can't be parsed gives NaN, which compares
    // as false, so the request is made.
    if (Date.parse(nowStageEndAt) < Date.now()) {
      const missed = { isSuccess: false, needAnimation: false, from: 'cta' } as const;
      return openResult({ attendanceNo: nowStageIndex, ...missed });
    }
    return receiveCard(nowStageIndex, 'cta');
  };

  // Expects an index that exists in stages. FAILED opens the failed result, and COMPLETED opens
  // the card or fetches it first; a day with another status is logged and leads nowhere.
  const openDay = (attendanceNo: number) => {
    const { title, status, claimedVossel } = stages[attendanceNo]!;
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ATTENDANCE_ITEM, {
      attendance_today: nowStage?.title ?? null,
      attendance_name: title,
      status: LOGGED_STATUS[status],
      attendance_type,
      type: 'frame',
    });
    const shown = { attendanceNo, needAnimation: false, from: 'frame' } as const;
    // Doesn't return here: the next line ends the call, since FAILED is not COMPLETED either.
    if (status === AttendanceStatus.FAILED) openResult({ ...shown, isSuccess: false });
    if (status !== AttendanceStatus.COMPLETED) return undefined;
    // The fan was there, and the card got stuck on its way.
    if (!claimedVossel) return receiveCard(attendanceNo, 'frame');
    return openResult({ ...shown, isSuccess: true, tokenId: claimedVossel.tokenId });
  };

  return { isCheckingIn, checkIn, openDay };
}
