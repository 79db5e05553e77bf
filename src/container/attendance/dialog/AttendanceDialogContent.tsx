import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { assets } from '@/design-system/assets';
import { SolidButton } from '@/design-system/components/buttons';
import { Picture } from '@/design-system/components/images';
import { RichText } from '@/design-system/components/richText';
import { CloseIcon } from '@/design-system/icons';
import { useDialogStore } from '@/design-system/overlays/dialog/useDialogStore';
import { heightRatioForVossel, tavioColors, tavioTypography } from '@/design-system/tokens';
import { AttendanceStatus, type AttendanceInfo, type AttendanceList } from '@/domain/attendance';
import { useArtistStore } from '@/stores';
import { getChallengeType, getLogAttendanceToday } from '../attendanceEvents';
import { refreshAttendance } from '../useGetAttendance';
import { AttendanceDays } from './AttendanceDays';
import { AttendanceDescription } from './AttendanceDescription';
import { useCheckIn } from './useCheckIn';

function closeDialog() {
  refreshAttendance();
  useDialogStore.getState().onClose();
}

/** What the title says of a day. One that is missed or still ahead has only its number. */
const TITLES: Partial<Record<AttendanceStatus, string>> = {
  IN_PROGRESS: 'ATTENDANCE_DIALOG_TITLE_IN_PROGRESS',
  COMPLETED: 'ATTENDANCE_DIALOG_TITLE_COMPLETED',
};

/** The day that is open and its card, or all days when there is nothing to do. */
export function AttendanceDialogContent({ attendanceList }: { attendanceList: AttendanceList }) {
  const { t } = useTranslation();
  const { nowStage, nowStageIndex, nowStageEndAt, stages } = attendanceList;
  const { isCheckingIn, checkIn, openDay } = useCheckIn(attendanceList, closeDialog);
  const isOpenDay = nowStage?.status === AttendanceStatus.IN_PROGRESS;
  useCloseWithPage(attendanceList.artist.id);

  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_ATTENDANCE, {
      attendance_available: isOpenDay,
      attendance_today: getLogAttendanceToday(nowStage?.title),
      attendance_type: getChallengeType(attendanceList),
      type: isOpenDay ? 'cta' : 'frame',
    }),
  );
  useEffect(() => logView(), []);

  return (
    <View style={styles.content}>
      <Pressable
        role="button"
        aria-label={t('CLOSE')}
        hitSlop={10}
        onPress={closeDialog}
        style={styles.cross}
      >
        <CloseIcon color={tavioColors.Mono400} />
      </Pressable>
      <RichText
        role="heading"
        i18nKey={
          nowStageIndex === -1
            ? 'ATTENDANCE_DIALOG_TITLE_END'
            : ((nowStage && TITLES[nowStage.status]) ?? 'ATTENDANCE_DIALOG_DAY')
        }
        values={{ n: nowStageIndex + 1 }}
        style={styles.title}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.day}>
        <AttendanceDescription
          endTime={nowStageEndAt ? new Date(nowStageEndAt) : undefined}
          status={nowStage?.status}
          claimedVosselId={nowStage?.claimedVossel?.collectionId}
        />
        <DayImage day={nowStage} />
      </ScrollView>
      {isOpenDay ? (
        <SolidButton
          size="H44"
          text={t('ATTENDANCE_DIALOG_CTA')}
          disabled={isCheckingIn}
          onPress={() => void checkIn()}
          containerStyle={styles.button}
        />
      ) : (
        <AttendanceDays days={stages} nowStageIndex={nowStageIndex} onPress={openDay} />
      )}
    </View>
  );
}

function DayImage({ day }: { day?: AttendanceInfo }) {
  if (!day) {
    return <Image source={assets.IMAGE_ATTENDANCE_CALENDAR} alt="" style={styles.calendar} />;
  }
  const isCard = day.status === AttendanceStatus.COMPLETED && day.imageUrl !== '';
  return (
    <Picture
      source={day.imageUrl}
      alt=""
      contentFit="contain"
      style={isCard ? styles.card : styles.closedCard}
    />
  );
}

/** It lies above all pages, and goes with the one that it was opened on, or with its artist. */
function useCloseWithPage(artistId: string) {
  const close = useDialogStore((dialog) => dialog.onClose);
  const isArtistHere = useArtistStore(
    ({ currentArtistInfo }) => currentArtistInfo?.id === artistId,
  );
  useEffect(() => {
    if (!isArtistHere) close();
  }, [isArtistHere, close]);

  const pages = use(NavigationContainerRefContext);
  useEffect(() => {
    const page = pages?.getCurrentRoute()?.key;
    return pages?.addListener('state', () => {
      if (pages.getCurrentRoute()?.key !== page) close();
    });
  }, [pages, close]);
}

const styles = StyleSheet.create({
  content: { flexShrink: 1, padding: 16 },
  cross: { alignSelf: 'flex-end' },
  title: { ...tavioTypography.LargetitleSB24, marginTop: 4, textAlign: 'center' },
  day: { flexGrow: 0, flexShrink: 1, marginTop: 8 },
  calendar: { alignSelf: 'center', width: 128, height: 128, marginTop: 20 },
  closedCard: { alignSelf: 'center', width: 200, height: 200, marginTop: 20 },
  card: {
    alignSelf: 'center',
    height: 200,
    aspectRatio: 1 / heightRatioForVossel,
    marginTop: 28,
    marginBottom: 12,
    marginHorizontal: 20,
    transform: [{ rotate: '10deg' }],
  },
  button: { flexGrow: 0, flexBasis: 'auto', marginTop: 20 },
});
