/*
 * Draws grey shapes in the layout of SolvaneHome while its data loads, so that little moves when
 * the real page comes in.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';

/** A vote and two past ones on their way. */
export const SolvaneHomeSkeleton = () => (
  <SkeletonWrapper direction="left" containerStyle={styles.column}>
    <SkeletonItem style={styles.items}>
      <SkeletonItem style={[styles.bar, styles.title]} />
      <SkeletonItem style={styles.card} />
      <SkeletonItem style={styles.pastHeader}>
        <SkeletonItem style={[styles.bar, styles.title]} />
        <SkeletonItem style={[styles.bar, { width: 68, height: 20 }]} />
      </SkeletonItem>
      <SkeletonItem style={[styles.bar, styles.row]} />
      <SkeletonItem style={[styles.bar, styles.row]} />
    </SkeletonItem>
  </SkeletonWrapper>
);

/**
 * The measures follow the page: the same 430 limit and 20 at the sides, and a top padding of 28,
 * which is the page's 16 plus the 12 above its title. A change there needs one here.
 */
const styles = StyleSheet.create({
  column: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 430,
    paddingHorizontal: 20,
    paddingTop: 28,
  },
  items: { gap: 12 },
  bar: { borderRadius: 8 },
  title: { width: 132, height: 28 },
  card: { width: '100%', aspectRatio: 1, borderRadius: 12 },
  pastHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 20,
  },
  row: { width: '100%', height: 72 },
});
