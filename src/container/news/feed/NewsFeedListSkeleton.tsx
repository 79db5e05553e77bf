/*
 * Stands in for the feed while its first page loads, with two placeholder posts in the list's own
 * padding.
 */
import { StyleSheet } from 'react-native';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';

/** Two posts on their way. */
export function NewsFeedListSkeleton() {
  return (
    <SkeletonWrapper direction="left" containerStyle={styles.list}>
      <PostSkeleton />
      <PostSkeleton />
    </SkeletonWrapper>
  );
}

/**
 * The sizes follow the real row: a round logo of 40, a gap of 12 beside it, and a block of 335 to
 * 230, the default ratio of a post's pictures. When the row changes, these should change too, or
 * the layout jumps as the posts arrive.
 */
const PostSkeleton = () => (
  <SkeletonItem style={styles.post}>
    <SkeletonItem style={styles.author}>
      <SkeletonItem style={styles.logo} />
      <SkeletonItem style={[styles.block, { width: 219, height: 28 }]} />
    </SkeletonItem>
    <SkeletonItem style={[styles.block, { width: 170, height: 20 }]} />
    <SkeletonItem style={[styles.block, { width: 208, height: 20 }]} />
    <SkeletonItem style={[styles.block, { aspectRatio: 335 / 230 }]} />
  </SkeletonItem>
);

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: 20, paddingTop: 20 },
  post: { gap: 8, marginBottom: 28 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 40, height: 40, borderRadius: 20 },
  block: { borderRadius: 8 },
});
