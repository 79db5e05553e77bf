import { useTranslation } from 'react-i18next';
import { Text, StyleSheet } from 'react-native';
import { RichText } from '@/design-system/components/richText';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { AttendanceStatus } from '@/domain/attendance';
import { useCountdown } from '@/utils/useCountdown';

interface Props {
  endTime?: Date;
  /** Of the day that is current, if one is. */
  status?: AttendanceStatus;
  /** The collection of that day's card. */
  claimedVosselId?: string;
}

/** The line under the title: how long the day stays open, or what it has given. */
export function AttendanceDescription({ endTime, status, claimedVosselId }: Props) {
  const { t } = useTranslation();
  const { formattedTime } = useCountdown({ endTime });

  if (!status) return <Text style={styles.line}>{t('ATTENDANCE_CHALLENGE_DESC_END')}</Text>;
  if (status === AttendanceStatus.IN_PROGRESS) {
    return (
      <RichText
        i18nKey="ATTENDANCE_DIALOG_DESCRIPTION"
        values={{ time: formattedTime }}
        style={styles.line}
      />
    );
  }
  if (status !== AttendanceStatus.COMPLETED || !claimedVosselId) return null;
  return (
    <Text style={styles.line}>
      <Text style={styles.card}>{claimedVosselId}</Text>
      {t('SPIN_RESULT_SUCCESS_DESC_2')}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { ...tavioTypography.BodyR16, color: tavioColors.Mono400, textAlign: 'center' },
  card: { color: tavioColors.Violet300 },
});
