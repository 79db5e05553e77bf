/*
 * Draws grey blocks where the best posts, filters and first grid row will stand, using the same
 * size functions as the real page so that little moves when the posts arrive.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { GAP, getAllMimoraSize, getBestMimoraSize, PAGE_SIDE, widthInUse } from './mimoraSizes';

const blocks = (count: number, style: object) =>
  Array.from({ length: count }, (_, index) => <SkeletonItem key={index} style={style} />);

/** The page's own shape while its posts are on their way. */
export function MimoraMainSkeleton() {
  // The counts are split off and the rest is spread as the block's size. At a width of 375 this
  // gives 3 best posts and 2 cells, each 159.5 wide.
  const width = widthInUse(useWindowDimensions().width);
  const { count, ...best } = getBestMimoraSize(width);
  const { columns, ...cell } = getAllMimoraSize(width);
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <SkeletonWrapper direction="left" speed={800}>
        <SkeletonItem style={styles.title} />
        <SkeletonItem style={styles.row}>
          {blocks(count, { ...best, borderRadius: 8 })}
        </SkeletonItem>
        <SkeletonItem style={styles.title} />
        <SkeletonItem style={[styles.row, styles.filters]}>{blocks(4, styles.chip)}</SkeletonItem>
        <SkeletonItem style={styles.row}>
          {blocks(columns, { ...cell, borderRadius: 12 })}
        </SkeletonItem>
      </SkeletonWrapper>
    </ScrollView>
  );
}

/**
 * Three best posts of 112 with gaps of 16, starting at 20, end at 388, past a page of 375. The
 * hidden overflow cuts the last one.
 */
const styles = StyleSheet.create({
  title: {
    width: 150,
    height: 24,
    margin: PAGE_SIDE,
    marginTop: 24,
    marginBottom: 14,
    borderRadius: 8,
  },
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: PAGE_SIDE, overflow: 'hidden' },
  /** Below them stands the order, which is short. */
  filters: { gap: 8, marginBottom: 52 },
  chip: { width: 84, height: 32, borderRadius: 16 },
});
