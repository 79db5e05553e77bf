import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { MELODEX_SIZE } from './melodexSize';

/** The first album's shape while the albums are on their way. */
export const CollectMelodexSkeleton = () => (
  <SkeletonWrapper direction="left">
    <SkeletonItem style={styles.cell}>
      <SkeletonItem style={styles.cover} />
      <SkeletonItem style={styles.title} />
      <SkeletonItem style={styles.count} />
    </SkeletonItem>
  </SkeletonWrapper>
);

const styles = StyleSheet.create({
  cell: { gap: 6, paddingTop: 16, paddingHorizontal: MELODEX_SIZE.FLATLIST_PADDING_HORIZONTAL },
  cover: { width: 164, height: 164, borderRadius: 12 },
  title: { width: 113, height: 20, borderRadius: 4 },
  count: { width: 66, height: 20, borderRadius: 4 },
});
