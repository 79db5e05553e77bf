/*
 * Draws a full-width menu row with a title and a chevron, and darkens it while it is pressed.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { ChevronRightIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface MyPageRowButtonProps {
  title: string;
  onPress: () => void;
}

/** One entry of a settings menu. */
export function MyPageRowButton({ title, onPress }: MyPageRowButtonProps) {
  // The handler is called without arguments, so the press event doesn't reach a callback that
  // takes optional parameters of its own.
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <ChevronRightIcon width={24} height={24} color={tavioColors.Mono500} />
    </Pressable>
  );
}

/**
 * With flex: 1 the title takes the spare width, which pushes the chevron to the right edge and
 * cuts a long title to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    minHeight: 52,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  pressed: { backgroundColor: tavioColors.Mono800 },
  title: { ...tavioTypography.BodyR16, flex: 1 },
});
