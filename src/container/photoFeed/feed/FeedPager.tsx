/*
 * Pages through posts one at a time and joins the likes, the view log, the sheet and the loading
 * of more posts. The posts given pass through useRemovedPosts first, so what is shown and counted
 * is feedPosts and not the prop. Likes are laid over a post only as it is rendered. The sheet
 * works on the post kept in state, and what it removes goes back through useRemovedPosts. With no
 * post left, a notice takes the pager's place while the app bar stays, so there is still a way
 * out.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useGetMe } from '@/data';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { EdgeGradient } from '@/design-system/components/mediaCarousel';
import { UprightPager } from '@/design-system/components/paging';
import { SCREEN_STYLE } from '@/design-system/theme';
import { FeedFrom, type Post } from '@/domain/photoFeed';
import { DisappearedPostView } from './DisappearedPostView';
import { logPropertiesOf } from './feedLog';
import { MimoraFeedItem } from './MimoraFeedItem';
import { PostSheet } from './PostSheet';
import { useLogViews } from './useLogViews';
import { useMimoraLikes } from './useMimoraLikes';
import { useRemovedPosts } from './useRemovedPosts';

export interface FeedPagerProps {
  posts: Post[];
  initialIndex?: number;
  /** One of `FeedFrom`, or what a link says. */
  feedFrom: string;
  /** Called when the server has taken a like. */
  onLikePost?: () => void;
  /** Called after the page has closed because its last post was removed. */
  onDeleteSuccess?: () => void;
  /**
   * Called with the post that has come into view, after its view has been logged.
   */
  onPostInView?: (post: Post) => void;
  /** Ask for what lies above and below these posts. */
  fetchTop?: () => void;
  fetchBottom?: () => void;
}

/** So many posts before an end, more are asked for: nobody should have to wait there. */
const AHEAD = 5;

/** One post after the other, and what a fan can do with them. */
export function FeedPager({
  posts,
  initialIndex,
  feedFrom,
  onLikePost,
  onDeleteSuccess,
  onPostInView,
  fetchTop,
  fetchBottom,
}: FeedPagerProps) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const { meData } = useGetMe();
  const { feedPosts, removeSelectedMimora } = useRemovedPosts(posts, onDeleteSuccess);
  const { withLikes, toggleLike } = useMimoraLikes({ feedFrom, onLikePost });
  const logView = useLogViews(feedFrom);
  // Holds the post and not its index, because posts loaded above it or taken out of the feed would
  // make an index point at another one.
  const [postOfSheet, setPostOfSheet] = useState<Post>();

  const openSheet = (post: Post) => {
    setPostOfSheet(post);
    // The same comparison by which PostSheet picks its rows, so the event and the sheet agree.
    // While meData is undefined no owner matches, and the type is 'report'.
    const type = post.owner.id === meData?.id ? 'delete' : 'report';
    const properties = { ...logPropertiesOf(post, feedFrom), type };
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_POST_MORE, properties);
  };

  return (
    <View style={SCREEN_STYLE.container}>
      {feedPosts.length === 0 ? (
        <DisappearedPostView />
      ) : (
        <UprightPager
          items={feedPosts}
          initialIndex={initialIndex}
          onItemInView={(post) => {
            logView(post);
            onPostInView?.(post);
          }}
          onSwipe={(index) => {
            // With 20 posts, indexes 0 to 4 ask for more above and 15 to 19 for more below. In a
            // feed of nine or fewer, one swipe can ask for both. Further swipes near an end ask
            // again, so both callbacks must bear repeated calls; a feed that has everything leaves
            // them out.
            if (index < AHEAD) fetchTop?.();
            if (index >= feedPosts.length - AHEAD) fetchBottom?.();
          }}
          renderItem={(post, isInView) =>
            post.isDisappeared ? (
              <DisappearedPostView />
            ) : (
              <MimoraFeedItem
                post={withLikes(post)}
                isInView={isInView}
                onToggleLike={toggleLike}
                onPressMore={openSheet}
              />
            )
          }
        />
      )}
      <EdgeGradient position="top" height={top + 96} color="#0000004D" />
      <View style={[styles.appBar, { top }]}>
        <AppBar
          variant={feedFrom === FeedFrom.LIVE ? AppBarVariant.CLOSE_LEFT : AppBarVariant.BACK}
          onLeftClick={navigation.goBack}
        />
      </View>
      <PostSheet
        post={postOfSheet}
        feedFrom={feedFrom}
        close={() => setPostOfSheet(undefined)}
        removeSelectedMimora={removeSelectedMimora}
      />
    </View>
  );
}

/**
 * The bar lies over the pager at full width. With box-none only its children take touches, and
 * those beside them reach the post underneath.
 */
const styles = StyleSheet.create({
  appBar: { position: 'absolute', width: '100%', pointerEvents: 'box-none' },
});
