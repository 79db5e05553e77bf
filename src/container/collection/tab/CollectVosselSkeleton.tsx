/*
 * Draws the outline of a banner, a line, four chips, two short bars at the ends of a row, and one
 * row of cards. The sizes are fixed, so nothing here waits for data.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { widthRatioForVossel } from '@/design-system/tokens';

/**
 * Each card takes an equal share of the row. On a screen 360 wide that is (360 - 2 × 16 - 2 × 8) /
 * 3 = 104.
 */
const COLLECT_VOSSEL_SCREEN_NUM_COLUMNS = 3;

/**
 * The index will do as a key, as the items never change places.
 */
const repeat = (count: number, style: object) =>
  Array.from({ length: count }, (_, index) => <SkeletonItem key={index} style={style} />);

/** The page's own shape while its cards are on their way. */
export const CollectVosselSkeleton = () => (
  <SkeletonWrapper direction="left">
    <SkeletonItem style={styles.banner} />
    <SkeletonItem style={styles.line} />
    <SkeletonItem style={styles.row}>{repeat(4, styles.chip)}</SkeletonItem>
    <SkeletonItem style={styles.ends}>
      <SkeletonItem style={{ width: 48, height: 20, borderRadius: 8 }} />
      <SkeletonItem style={{ width: 60, height: 20, borderRadius: 8 }} />
    </SkeletonItem>
    <SkeletonItem style={styles.row}>
      {repeat(COLLECT_VOSSEL_SCREEN_NUM_COLUMNS, styles.card)}
    </SkeletonItem>
  </SkeletonWrapper>
);

/**
 * The margins of banner and line repeat those of the loaded grid, so that they don't jump when it
 * takes over.
 */
const styles = StyleSheet.create({
  banner: { height: 68, margin: 16, borderRadius: 12 },
  line: { height: 1, marginHorizontal: 16 },
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  ends: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  chip: { flex: 1, height: 32, borderRadius: 12 },
  card: { flex: 1, aspectRatio: widthRatioForVossel, borderRadius: 8 },
});
