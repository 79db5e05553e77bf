/*
 * Draws the feed as one long list: a header, a sticky filter row, then posts and replays.
 * useRoomFeed supplies the rows, the filter and the paging, while this component keeps what
 * belongs to the view: its measured height, the active row and the sound. Scrolling sets
 * activeIndex through followView, and the post at that index learns that it is the active one.
 * Muting is held here and not in a post, so a change made in one post applies to the others too.
 */
import type { FlashListRef, ViewToken } from '@shopify/flash-list';
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedRef, useScrollOffset, type SharedValue } from 'react-native-reanimated';
import { useRefreshControl } from '@/data';
import { refreshRooms } from '@/data/rooms';
import { LongList, type LongListProps } from '@/design-system/components/longList';
import { TavioLoading } from '@/design-system/overlays/loading';
import type { RoomFeed, RoomVideoItem } from '@/domain/rooms';
import { RoomLiveReplayItem, RoomPostItem, useLiveClip, type ChannelInfo } from '../cards';
import { RoomEmptyPlaceholder } from './RoomEmptyPlaceholder';
import { ROOM_FEED_FILTER_HEIGHT, RoomFeedFilter } from './RoomFeedFilter';
import { useRoomFeed } from './useRoomFeed';

interface RoomFeedListProps {
  /** Scrolls away above the filter. */
  header: ReactElement;
  channelInfo: ChannelInfo;
  /** The member whose room it is; left out, everybody's posts. */
  artistMemberId?: number;
  /** How much of the list's height an empty feed leaves to what stands above it. */
  heightAboveEmpty: number;
  /** Fits what `viewabilityConfig` of a list takes; the first row in view may play its video. */
  inView: NonNullable<LongListProps<RoomFeed>['viewabilityConfig']>;
  /** Follows how far the list is scrolled, for what moves with it. */
  scrollOffset?: SharedValue<number>;
  /** In place of opening the author's room. */
  authorLeadsToTop?: boolean;
  /** Told once a replay was pressed and its gate has run. */
  onReplayClick?: (replay: RoomVideoItem) => void;
  logParams: {
    filter: { from: string; member?: string };
    post: { path?: string; from: string };
    replay?: { path: string };
  };
}

/**
 * The type keeps a post and a replay apart when they share an id. A post with id 7 gets the key
 * post-7.
 */
const keyOf = ({ type, id }: RoomFeed) => `${type}-${id}`;

/** Posts and replays, newest first, under a filter. It can be pulled to read everything anew. */
export function RoomFeedList({
  header,
  channelInfo,
  artistMemberId,
  heightAboveEmpty,
  inView,
  authorLeadsToTop = false,
  onReplayClick,
  scrollOffset,
  logParams,
}: RoomFeedListProps) {
  const feed = useRoomFeed(artistMemberId);
  const { isSending, onVideoItemClick } = useLiveClip();
  const { isRefreshing, handleRefresh } = useRefreshControl({ refetchFunctions: [refreshRooms] });
  const list = useAnimatedRef<FlashListRef<RoomFeed>>();
  // A hook has to run on every render, so without a shared value the tracking is turned off by
  // passing null in place of the list.
  useScrollOffset(scrollOffset ? list : null, scrollOffset);
  // Zero until the first layout, which is why the empty view's height is held at 0 or more. With a
  // height of 700 and 204 taken above, the placeholder gets 496.
  const [height, setHeight] = useState(0);
  const [activeIndex, setActiveIndex] = useState(0);
  const [isMuted, setIsMuted] = useState(true);

  // When no row is in view, the last active one stays. The test is against null and not for truth,
  // because index 0 is a valid first row.
  const followView = ({ viewableItems: [first] }: { viewableItems: ViewToken<RoomFeed>[] }) => {
    if (first?.index != null) setActiveIndex(first.index);
  };
  // With skipFirstItemOffset off, the offset counts from where the first item starts, not from the
  // top of the header. If that is at 300, the list goes to 300 - 48 = 252, which leaves the
  // filter's height free above the item.
  const scrollBelowFilter = () =>
    list.current?.scrollToOffset({
      offset: -ROOM_FEED_FILTER_HEIGHT,
      skipFirstItemOffset: false,
      animated: true,
    });
  // Spread into both kinds of row, so that pressing an author does the same in a post and in a
  // replay.
  const author = {
    channelInfo,
    onPressArtistInfo: authorLeadsToTop
      ? () => list.current?.scrollToTop({ animated: true })
      : undefined,
  };

  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <LongList
        ref={list}
        data={feed.roomFeedList}
        keyExtractor={keyOf}
        getItemType={({ type }) => type}
        renderItem={({ item, index }) => (
          <View style={feed.isChanging && styles.changing}>
            {item.type === 'post' ? (
              <RoomPostItem
                {...author}
                item={item}
                isParentActive={index === activeIndex}
                isMuted={isMuted}
                setIsMuted={setIsMuted}
                logParams={logParams.post}
              />
            ) : (
              <RoomLiveReplayItem
                {...author}
                item={item}
                onVideoItemClick={onVideoItemClick}
                onItemClick={onReplayClick}
                logParams={logParams.replay}
              />
            )}
          </View>
        )}
        ListHeaderComponent={header}
        stickyRow={
          <RoomFeedFilter
            activeFilter={feed.activeFilter}
            setActiveFilter={(filter) => {
              // Not awaited, so the scroll starts at once, while the old rows are still there and
              // dimmed. A failed read is caught inside chooseFilter, so the dropped promise
              // doesn't reject for it.
              void feed.chooseFilter(filter);
              scrollBelowFilter();
            }}
            logParams={logParams.filter}
          />
        }
        ListEmptyComponent={
          <View style={{ height: Math.max(0, height - heightAboveEmpty) }}>
            <RoomEmptyPlaceholder />
          </View>
        }
        contentContainerStyle={feed.roomFeedList.length > 0 && styles.content}
        viewabilityConfig={inView}
        onViewableItemsChanged={followView}
        onEndReached={feed.fetchNextPage}
        isLoadingMore={feed.isLoadingMore}
        refreshing={isRefreshing}
        onRefresh={() => void handleRefresh()}
        showsVerticalScrollIndicator={false}
      />
      {isSending && <TavioLoading />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { paddingBottom: 16 },
  changing: { opacity: 0.4 },
});
