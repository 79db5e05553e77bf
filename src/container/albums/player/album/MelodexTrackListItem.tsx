/*
 * Draws one track of an album as a row of number, title and length that can be pressed. The title
 * takes the width the other two leave and is cut to one line.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { AlbumTrackRes } from '@/domain/albums';
import { formatDuration } from '@/utils/time';

interface MelodexTrackListItemProps {
  track: AlbumTrackRes;
  /**
   * Is given the row's own track, so one handler can serve the whole list.
   */
  onPress: (track: AlbumTrackRes) => void;
}

export const MelodexTrackListItem = ({ track, onPress }: MelodexTrackListItemProps) => (
  <Pressable
    role="button"
    onPress={() => onPress(track)}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={styles.number}>{track.trackNo}</Text>
    <Text numberOfLines={1} style={styles.title}>
      {track.title}
    </Text>
    <Text style={styles.duration}>{formatDuration(track.duration)}</Text>
  </Pressable>
);

/**
 * Digits of equal width keep the figures in line from row to row. Without "as const" the value
 * would widen to string, which the style's type refuses.
 */
const figures = { fontVariant: ['tabular-nums' as const] };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 20,
  },
  pressed: { backgroundColor: tavioColors.Mono800 },
  number: {
    ...tavioTypography.BodyM14,
    ...figures,
    minWidth: 20,
    textAlign: 'center',
    color: tavioColors.Mono500,
  },
  title: { ...tavioTypography.BodyM16, flex: 1 },
  duration: { ...tavioTypography.BodyR14, ...figures, color: tavioColors.Mono400 },
});
