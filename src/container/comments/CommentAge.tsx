/*
 * Shows the time since a comment was written, in small grey text that doesn't shrink when its row
 * gets tight.
 */
import { StyleSheet } from 'react-native';
import { Age } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

/** How long ago a comment was written. */
export function CommentAge({ since }: { since: string }) {
  return <Age of="live" since={since} style={styles.age} />;
}

const styles = StyleSheet.create({
  age: { ...tavioTypography.CaptionR10, color: tavioColors.Mono500, flexShrink: 0 },
});
