/*
 * Places the Live tag in a row at the top of the show, below the safe area, and lets touches pass
 * through to what lies under it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Tag } from '@/design-system/components/tag';
import { size } from '@/design-system/theme';

/** Says that this happens now. */
export function ViewerLivestreamTopView() {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // The player's box can be wider than the window, so the row takes the window's width at most and
  // is centred; otherwise the tag could start off screen.
  const place = { top, width: Math.min(width, size.TAVIO_MAX_WIDTH) };
  return (
    <View pointerEvents="none" style={[styles.row, place]}>
      <Tag text="Live" color="Red" size="H28" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 52,
    paddingHorizontal: 16,
  },
});
