/*
 * Draws placeholder blocks in the order of the real page: a bar, a banner, then one post with its
 * author. MainTabScreen shows it while its Section waits and MainTabContent while the challenges
 * are read, so the fan sees one unbroken placeholder.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { colors } from '@/design-system/tokens';
import { MAIN_NOTICE_ITEM_ASPECT_RATIO } from './imageRatios';

/** News on their way. */
export const MainTabSkeleton = () => (
  <SkeletonWrapper
    backgroundColor={colors.mono800}
    highlightColor={colors.mono700}
    direction="left"
    speed={800}
    containerStyle={styles.page}
  >
    <SkeletonItem style={styles.blocks}>
      <SkeletonItem style={styles.bar} />
      <SkeletonItem style={styles.banner} />
      <SkeletonItem style={styles.post}>
        <SkeletonItem style={[styles.block, { width: 269, height: 28 }]} />
        <SkeletonItem style={styles.author}>
          <SkeletonItem style={styles.logo} />
          <SkeletonItem style={[styles.block, { width: 219, height: 28 }]} />
        </SkeletonItem>
        <SkeletonItem style={[styles.block, { width: 170, height: 20 }]} />
        <SkeletonItem style={[styles.block, { marginTop: -2, width: 208, height: 20 }]} />
        <SkeletonItem style={[styles.block, { aspectRatio: 335 / 230 }]} />
      </SkeletonItem>
    </SkeletonItem>
  </SkeletonWrapper>
);

/**
 * The banner's ratio comes from the shared constant, so its height follows the width. In the post,
 * the gap of 12 and the last text line's margin of -2 leave 10 between the two lines.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', padding: 16 },
  blocks: { gap: 16 },
  bar: { height: 76, borderRadius: 16 },
  banner: { aspectRatio: MAIN_NOTICE_ITEM_ASPECT_RATIO, borderRadius: 8 },
  post: { gap: 12, paddingTop: 12 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  logo: { width: 40, height: 40, borderRadius: 20 },
  block: { borderRadius: 8 },
});
