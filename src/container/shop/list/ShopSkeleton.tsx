import { StyleSheet, useWindowDimensions } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { getShopGridItemSize } from '../sizes';

/** Categories and products on their way. */
export function ShopSkeleton() {
  const { itemWidth, marginBetweenItem } = getShopGridItemSize(useWindowDimensions().width);
  const cell = (
    <SkeletonItem style={[styles.cell, { width: itemWidth }]}>
      <SkeletonItem style={[styles.tile, { height: itemWidth }]} />
      <SkeletonItem style={[styles.line, { width: '80%' }]} />
      <SkeletonItem style={[styles.line, { width: '50%' }]} />
    </SkeletonItem>
  );
  const row = (
    <SkeletonItem style={[styles.row, { gap: marginBetweenItem }]}>
      {cell}
      {cell}
    </SkeletonItem>
  );
  return (
    <SkeletonWrapper direction="left">
      <SkeletonItem style={styles.chips}>
        <SkeletonItem style={styles.chip} />
        <SkeletonItem style={styles.chip} />
      </SkeletonItem>
      {row}
      {row}
    </SkeletonWrapper>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 44 },
  chip: { width: 88, height: 32, borderRadius: 16 },
  row: { flexDirection: 'row', justifyContent: 'center', paddingBottom: 24 },
  cell: { gap: 8 },
  tile: { borderRadius: 12 },
  line: { height: 16, borderRadius: 8 },
});
