/*
 * Heads the grid with either the time left and a call to go on, or the completed grid's name and a
 * word to the fan. The presence of a grid name decides between the two. Each state is a component
 * with its own hooks, so the countdown lives only while the challenge runs and the profile is read
 * only once the grid is complete.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useGetMe } from '@/data';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useCountdown } from '@/utils/useCountdown';

interface HeaderProps {
  /** Whose special card the grid gives. */
  artistName: string;
  /**
   * The moment the countdown runs to.
   */
  endDate: Date;
  /** The grid's name, once its special card is claimed. */
  gridCompleteTitle?: string;
}

/**
 * Compares with undefined, not for truthiness, so even an empty name counts as completed.
 */
export const AttendanceOnboardingInProgressContentHeader = ({
  artistName,
  endDate,
  gridCompleteTitle,
}: HeaderProps) => (
  <View style={styles.header}>
    {gridCompleteTitle === undefined ? (
      <Running member={artistName} endDate={endDate} />
    ) : (
      <Completed member={artistName} grid={gridCompleteTitle} />
    )}
  </View>
);

/**
 * The countdown's state is kept in here, so its updates redraw these few texts and not the whole
 * grid.
 */
function Running({ member, endDate }: { member: string; endDate: Date }) {
  const { t } = useTranslation();
  const { formattedTime } = useCountdown({ endTime: endDate });
  return (
    <>
      <View style={styles.time}>
        <Text style={styles.timeLabel}>{t('ATTENDANCE_GRID_ONBOARDING_IN_PROGRESS_TIME')}</Text>
        <Text role="timer" style={styles.timeLeft}>
          {formattedTime}
        </Text>
      </View>
      <Text role="heading" style={styles.title}>
        {t('ATTENDANCE_GRID_ONBOARDING_IN_PROGRESS_TITLE', { member })}
      </Text>
    </>
  );
}

function Completed({ member, grid }: { member: string; grid: string }) {
  const { t } = useTranslation();
  const { meData } = useGetMe();
  // Until the profile is there, or without a nickname, the text is filled with an empty name
  // instead of showing "undefined".
  const userID = meData?.nickname ?? '';
  return (
    <>
      <Text style={styles.member}>{member}</Text>
      <Text role="heading" style={[styles.title, styles.completeTitle]}>
        {grid} {t('COMPLETED_GRID_TITLE')}
      </Text>
      <Text style={styles.description}>
        {t('ATTENDANCE_GRID_ONBOARDING_IN_PROGRESS_COMPLETE_DESC', { userID })}
      </Text>
    </>
  );
}

/**
 * Tabular figures are equally wide, so the centred row doesn't shift as the time changes. The
 * completed title comes later in its style array, so its margin of 4 replaces the 12 of the
 * running one.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingHorizontal: 16 },
  time: { flexDirection: 'row', gap: 4 },
  timeLabel: { ...tavioTypography.BodyR14, color: tavioColors.Mono500 },
  timeLeft: {
    ...tavioTypography.BodyR14,
    color: tavioColors.Violet300,
    fontVariant: ['tabular-nums'],
  },
  title: { ...tavioTypography.LargetitleSB24, marginTop: 12, textAlign: 'center' },
  completeTitle: { marginTop: 4 },
  member: { ...tavioTypography.SubtitleSB16, color: tavioColors.Violet300 },
  description: { ...tavioTypography.BodyR14, marginTop: 12, color: tavioColors.Mono400 },
});
