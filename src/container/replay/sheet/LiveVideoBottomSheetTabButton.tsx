/*
 * Draws one tab of a row, marked or not as its parent says, and tells screen readers which it is.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface LiveVideoBottomSheetTabButtonProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

export const LiveVideoBottomSheetTabButton = ({
  label,
  isSelected,
  onPress,
}: LiveVideoBottomSheetTabButtonProps) => (
  <Pressable
    role="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.tab, isSelected && styles.selected]}
  >
    <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
  </Pressable>
);

/**
 * Each tab has the 2-point border, transparent unless selected, so that selecting one changes only
 * colours and the labels don't move.
 */
const styles = StyleSheet.create({
  tab: {
    flex: 1,
    alignItems: 'center',
    padding: 12,
    // On the line of the row.
    marginBottom: -1,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: tavioColors.Mono0 },
  label: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono500 },
  selectedLabel: { color: tavioColors.Mono0 },
});
