/*
 * Draws one day of the attendance as a pressable tile whose colours and optional badge follow from
 * the day's status. The status picks an entry of a fixed table, and the entry's values are laid
 * over the static styles, so the tile keeps no state of its own. What a press does and what
 * becomes of the measured layout is left to the parent, through the two callbacks.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { AttendanceInfo, AttendanceStatus } from '@/domain/attendance';

interface Look {
  border: string;
  fill: string;
  title: string;
  /**
   * The text is a translation key, not words to show. A look without a badge draws no box at all.
   */
  badge?: { text: string; border: string; fill: string };
}

const { Mono0, Mono500, Mono600, Mono650, Mono750, Violet400, Violet500, Violet900 } = tavioColors;

/**
 * Being a Record over the status type, the table fails to compile when a status has no look.
 * IN_PROGRESS is transparent rather than borderless, so its border still takes up the same width
 * as on the other days.
 */
const LOOKS: Readonly<Record<AttendanceStatus, Look>> = {
  COMPLETED: {
    border: Violet500,
    fill: Violet900,
    title: Mono0,
    badge: { text: 'ATTENDANCE_DAYCARD_BUTTON_COMPLETED', border: Violet400, fill: Violet500 },
  },
  FAILED: {
    border: Mono650,
    fill: Mono750,
    title: Mono0,
    badge: { text: 'ATTENDANCE_DAYCARD_BUTTON_FAILED', border: Mono600, fill: Mono650 },
  },
  BEFORE_START: { border: Mono650, fill: Mono650, title: Mono500 },
  IN_PROGRESS: { border: 'transparent', fill: 'transparent', title: Mono0 },
};

interface Props extends Pick<ViewProps, 'onLayout'> {
  item: AttendanceInfo;
  /**
   * Counts from 0, while the label counts from 1: index 0 is shown with n = 1.
   */
  index: number;
  onPress: () => void;
}

/** One day, which leads to what it has given. */
export function AttendanceItem({ item, index, onPress, onLayout }: Props) {
  const { t } = useTranslation();
  const { border, fill, title, badge } = LOOKS[item.status];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      onLayout={onLayout}
      style={[styles.day, { borderColor: border, backgroundColor: fill }]}
    >
      <Text style={styles.number}>{t('ATTENDANCE_DIALOG_DAY', { n: index + 1 })}</Text>
      <Text style={[styles.title, { color: title }]}>{item.title}</Text>
      {badge && (
        <View style={[styles.badge, { borderColor: badge.border, backgroundColor: badge.fill }]}>
          <Text numberOfLines={1} style={styles.badgeText}>
            {t(badge.text)}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  day: { alignItems: 'center', minWidth: 84, padding: 12, borderWidth: 1, borderRadius: 12 },
  number: { ...tavioTypography.CaptionM12, color: tavioColors.Mono400 },
  title: { ...tavioTypography.SubtitleSB14, marginTop: 2 },
  badge: {
    alignItems: 'center',
    minWidth: 52,
    marginTop: 10,
    paddingVertical: 3,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 8,
  },
  badgeText: tavioTypography.CaptionSB12,
});
