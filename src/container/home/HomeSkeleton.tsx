/*
 * Draws the placeholder that HomeTab shows until it knows which tab to open: a row of three tabs,
 * a banner and a picture.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';

/** Tabs and a page on their way. */
export const HomeSkeleton = () => (
  <SkeletonWrapper direction="left">
    <SkeletonItem style={styles.tabs}>
      <SkeletonItem style={styles.tab} />
      <SkeletonItem style={styles.tab} />
      <SkeletonItem style={styles.tab} />
    </SkeletonItem>
    <SkeletonItem style={styles.banner} />
    <SkeletonItem style={styles.picture} />
  </SkeletonWrapper>
);

/**
 * The sizes are fixed numbers, so a change to the real tab bar or pages has to be repeated here by
 * hand.
 */
const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: 45,
    marginHorizontal: 20,
  },
  tab: { width: 64, height: 16, borderRadius: 8 },
  banner: { height: 72, marginHorizontal: 16, marginTop: 16, borderRadius: 12 },
  picture: { height: 320, marginHorizontal: 16, marginTop: 16, borderRadius: 12 },
});
