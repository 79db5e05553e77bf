/*
 * Draws grey shapes in place of RankingPlaces while it loads.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';

const ROWS = [1, 2, 3, 4, 5];

/** The own place and the first rows, in their sizes. */
export const RankingSkeleton = () => (
  <SkeletonWrapper containerStyle={styles.page}>
    <SkeletonItem style={styles.heading} />
    <SkeletonItem style={styles.card} />
    <SkeletonItem style={styles.heading} />
    {ROWS.map((row) => (
      <SkeletonItem key={row} style={styles.row} />
    ))}
  </SkeletonWrapper>
);

/**
 * A row takes 40 plus twice 8, so 56, the same as a row of RankingTopListItem with its picture of
 * 40 and padding of 8. If one changes, the list jumps when the data arrives.
 */
const styles = StyleSheet.create({
  page: { overflow: 'hidden', paddingHorizontal: 16 },
  heading: { width: 96, height: 20, marginTop: 20, marginBottom: 16, borderRadius: 8 },
  card: { height: 197, borderRadius: 16 },
  row: { height: 40, marginVertical: 8, borderRadius: 20 },
});
