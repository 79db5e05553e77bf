/*
 * Picks a feed by what it is given and ends in a FeedPager each time. An array is shown as it
 * stands, with no further pages; a single post becomes the point from which pages are read, by its
 * archiveNo if it has one and otherwise by its id. The two paged feeds run alike: query, then
 * useStartPost to bring the opening post and the loaded posts together, then the pager.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { FilterType, type Post } from '@/domain/photoFeed';
import type { MimoraFeedScreenParams } from '@/navigation/main/params/photoFeed';
import { FeedPager, type FeedPagerProps } from './FeedPager';
import { useGetArchivedMimorasInfinite } from './useGetArchivedMimorasInfinite';
import { useGetMimorasInfinite } from './useGetMimorasInfinite';
import { useMimoraBlindDialog } from './useMimoraBlindDialog';
import { useStartPost } from './useStartPost';

type Opener = Pick<FeedPagerProps, 'feedFrom' | 'onLikePost' | 'onDeleteSuccess'>;

interface MimoraFeedContentProps
  extends
    Opener,
    Pick<MimoraFeedScreenParams, 'initialIndex' | 'filter' | 'artistMemberIds' | 'filterTagIds'> {
  /** One post to page around, or all that there is to show. */
  post: Post | Post[];
}

/**
 * The branches are components of their own because they call different hooks, which may not be
 * called conditionally within one component.
 */
export function MimoraFeedContent({ post, ...feed }: MimoraFeedContentProps) {
  if (Array.isArray(post)) return <GivenFeed {...feed} posts={post} />;
  // A test for truth, so an archiveNo of 0 counts as none and leads to TodayFeed.
  if (post.archiveNo) return <ArchiveFeed {...feed} post={post} fromArchiveNo={post.archiveNo} />;
  return <TodayFeed {...feed} post={post} />;
}

interface GivenFeedProps extends Opener {
  posts: Post[];
  initialIndex?: number;
}

function GivenFeed({ posts, initialIndex = 0, ...opener }: GivenFeedProps) {
  // The opener's own list may be read anew meanwhile.
  const [given] = useState(posts);
  // An empty list, or an index of -1 for a post that was not found, hands undefined to this hook.
  useMimoraBlindDialog(given[initialIndex]);
  return <FeedPager {...opener} posts={given} initialIndex={initialIndex} />;
}

interface TodayFeedProps extends Opener {
  post: Post;
  filter?: FilterType;
  artistMemberIds?: number[];
  filterTagIds?: number[];
}

function TodayFeed({
  post,
  filter = FilterType.NEW,
  artistMemberIds,
  filterTagIds: inTagIds,
  ...opener
}: TodayFeedProps) {
  // A route's key belongs to one opening of the screen. Passing it on lets the query tell two
  // visits that start from the same post apart.
  const visit = useRoute().key;
  const choice = { filter, artistMemberIds, inTagIds };
  const { posts, ...pages } = useGetMimorasInfinite({ fromPostId: post.id, ...choice, visit });
  const start = useStartPost(post, posts);
  useMimoraBlindDialog(post);
  // The posts were taken out of pages above, so the pager's list comes from start. Spread last,
  // start also wins over props of the same name from the opener.
  return <FeedPager {...opener} {...pages} {...start} />;
}

function ArchiveFeed({
  post,
  fromArchiveNo,
  ...opener
}: Opener & { post: Post; fromArchiveNo: number }) {
  const visit = useRoute().key;
  const { posts, ...pages } = useGetArchivedMimorasInfinite({ fromArchiveNo, visit });
  const start = useStartPost(post, posts);
  useMimoraBlindDialog(post);
  return <FeedPager {...opener} {...pages} {...start} />;
}
