/*
 * Marks a group with its colour, so that its row can be matched with its part of the ring.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/design-system/components/images';
import type { OwnedVosselChartItem } from '@/domain/activity';

/** A group's picture in a frame of its colour, or a dot in that colour. */
export const GroupPicture = ({
  group: { profileImage, color },
}: {
  /**
   * Without a profileImage the dot is drawn.
   */
  group: OwnedVosselChartItem;
}) => (
  <View style={styles.cell}>
    {profileImage ? (
      <View style={[styles.frame, { borderColor: color }]}>
        <Picture source={profileImage} accessibilityLabel="" style={styles.picture} />
      </View>
    ) : (
      <View style={[styles.dot, { backgroundColor: color }]} />
    )}
  </View>
);

/**
 * The cell has one size for picture and dot, so names beside them line up. In the frame, 32 less
 * two borders of 1 leaves 30, and the picture of 28 keeps a gap of 1 all round.
 */
const styles = StyleSheet.create({
  cell: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  frame: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
  },
  picture: { width: 28, height: 28, borderRadius: 14 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
