/*
 * Draws a grid cell that asks for a press: the slot's number, a title and a pill with a translated
 * label, stacked inside one pulsing button. The outer box gives the cell its width and
 * proportions, and the button stretches to fill it. The pill is no button of its own, so a press
 * on it counts as one on the slot.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { SlotButton } from './SlotButton';
import { slotBox } from './slotStyle';

interface AttendanceOnboardingChallengeButtonProps {
  slotNumber: number;
  /** The mission's name. */
  slotTitle: string;
  onPress: () => void;
}

/** The slot of the mission that is next. */
export function AttendanceOnboardingChallengeButton({
  slotNumber,
  slotTitle,
  onPress,
}: AttendanceOnboardingChallengeButtonProps) {
  const { t } = useTranslation();
  return (
    <View style={slotBox}>
      <SlotButton onPress={onPress} style={styles.column}>
        <Text style={styles.number}>{slotNumber}</Text>
        <Text numberOfLines={2} style={styles.title}>
          {slotTitle === 'Class' ? 'Vossel' : slotTitle}
        </Text>
        <VerticalSpacer size={8} />
        <View style={styles.pill}>
          <Text numberOfLines={1} style={styles.start}>
            {t('ATTENDANCE_GRID_ONBOARDING_IN_PROGRESS_SLOT_BUTTON')}
          </Text>
        </View>
      </SlotButton>
    </View>
  );
}

/**
 * The number and the title take the full width so that their text centres across the column, while
 * the pill is only as wide as its words, up to that width.
 */
const styles = StyleSheet.create({
  column: { paddingHorizontal: 8 },
  number: {
    ...tavioTypography.CaptionM12,
    width: '100%',
    color: tavioColors.Mono400,
    textAlign: 'center',
  },
  title: { ...tavioTypography.SubtitleSB14, width: '100%', textAlign: 'center' },
  pill: {
    maxWidth: '100%',
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: tavioColors.Violet400,
    borderRadius: 6,
    backgroundColor: tavioColors.Violet500,
  },
  start: { ...tavioTypography.CaptionM10, textAlign: 'center' },
});
