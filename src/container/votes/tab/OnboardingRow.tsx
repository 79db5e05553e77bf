/*
 * Draws the row that opens the explanation, and under it, on request, a coach mark. Whether the
 * row belongs on the page is up to the caller, as is what a press does.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BUBBLE_GEOMETRY, CoachMarks } from '@/design-system/components/coachMarks';
import { ChevronRightIcon, VoteGuideIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface OnboardingRowProps {
  /**
   * Left out, it counts as false, and the row stands alone.
   */
  isShowCoachMarks?: boolean;
  onPress: () => void;
}

/** Leads to the explanation of the votes. A fan whom a mission has sent for it is shown the way. */
export function OnboardingRow({ isShowCoachMarks, onPress }: OnboardingRowProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text style={styles.text}>{t('SOLVANE_VIEW_ONBOARDING')}</Text>
        <ChevronRightIcon width={20} color={tavioColors.Mono400} />
      </Pressable>
      {isShowCoachMarks && (
        <CoachMarks
          icon={<VoteGuideIcon width={20} color={tavioColors.Violet700} />}
          text={t('ATTENDANCE_GRID_ONBOARDING_MISSION_5_COACH_MARK')}
          bubblePosition="bottom"
          tailPosition="right"
          style={styles.coachMark}
        />
      )}
    </View>
  );
}

/**
 * Used twice, as the padding beside the row and in the offset of the coach mark. The mark
 * therefore keeps its place relative to the row's right edge when this value changes.
 */
const MARGIN = 20;

/**
 * The '100%' is the height of the block, which is that of the row, so the mark starts right below
 * it even when a longer text makes the row grow.
 */
const styles = StyleSheet.create({
  // The coach mark lies over what follows the row.
  block: { zIndex: 1, paddingHorizontal: MARGIN, marginBottom: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono800,
  },
  pressed: { backgroundColor: tavioColors.Mono750 },
  text: { ...tavioTypography.BodyM14, flexShrink: 1, color: tavioColors.Mono200 },
  coachMark: { top: '100%', right: MARGIN + BUBBLE_GEOMETRY.TAIL_RIGHT_OFFSET },
});
