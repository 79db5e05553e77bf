/*
 * Shows the time played on the left and the track's length on the right. Both are cut to whole
 * seconds, so 59.9 still reads as 59.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { formatDuration } from '@/utils/time';

interface MelodexTrackTimeDisplayProps {
  /** Both in seconds. */
  position: number;
  duration: number;
}

export const MelodexTrackTimeDisplay = ({ position, duration }: MelodexTrackTimeDisplayProps) => (
  <View style={styles.row}>
    <Text style={styles.time}>{formatDuration(Math.floor(position))}</Text>
    <Text style={styles.time}>{formatDuration(Math.floor(duration))}</Text>
  </View>
);

/**
 * Digits of equal width keep the time from shifting as it counts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
  time: {
    ...tavioTypography.CaptionR12,
    fontVariant: ['tabular-nums'],
    color: tavioColors.Mono300,
  },
});
