/*
 * Lays the pictures and videos of a post side by side in a list that snaps page by page, and opens
 * the full viewer when one is pressed. The list reports which page is in view, and that index
 * drives both the dots and the choice of the video that plays. Each page carries its index in the
 * whole `mediaList`, so labels, dots and viewer agree even where an entry has been left out of the
 * list.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View, type ViewToken } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { SnappableFlatList } from '@/design-system/components/lists';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import type { RoomMedia } from '@/domain/rooms';
import type { MainStackParamList } from '@/navigation/main/params';
import { CARD_MARGIN, useCardWidth } from '../cardWidth';
import { MediaPage } from './MediaPage';
import { PageDots } from './PageDots';

interface RoomPostMediaPreviewProps {
  mediaList: RoomMedia[];
  /** Of every page: width for a height of 1. */
  mediaAspectRatio: number;
  /** The post is the one in view. */
  isParentActive: boolean;
  /** One sound switch for all videos of the screen. */
  isMuted: boolean;
  setIsMuted: (isMuted: boolean) => void;
  /** For events. */
  logParams: {
    member?: string;
    room_feed_id?: number;
    is_subscribed?: boolean;
    type?: string;
    from?: string;
  };
}

/**
 * Kept outside the component so that the list gets the same object at each render: React Native's
 * lists don't accept a changed one. While a swipe leaves no page 80 percent visible, the last page
 * stays the current one.
 */
const viewability = { itemVisiblePercentThreshold: 80 };

/** The pictures and videos of a post, to swipe through. The video in view plays. */
export function RoomPostMediaPreview({
  mediaList,
  mediaAspectRatio,
  isParentActive,
  isMuted,
  setIsMuted,
  logParams,
}: RoomPostMediaPreviewProps) {
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  const isInFront = useIsInFront();
  const width = useCardWidth();
  // The ratio is width by height, so a card 300 wide with a ratio of 1.5 gets pages 200 high.
  const height = Math.round(width / mediaAspectRatio);
  // Counts in `mediaList`, not in `pages`. Of an image, a replay and a video, the pages have the
  // indexes 0 and 2, and the video is labelled "3 / 3".
  const [current, setCurrent] = useState(0);
  // A replay among them has a dot, but nothing to show.
  const pages = mediaList.map((media, index) => ({ ...media, index })).filter(isPage);
  const { member = '', room_feed_id = 0, is_subscribed = false, type = '', from = '' } = logParams;

  // The viewer gets the whole list, so `initialPage` has to be an index of `mediaList` too.
  const openViewer = (initialPage: number) => {
    navigation.navigate('RoomPostMediaDetailScreen', {
      mediaList: mediaList.map((media) => ({
        url: media.url,
        type: media.type === 'video' ? 'video' : 'image',
        aspectRatio: mediaAspectRatio,
      })),
      initialPage,
      logParams: { member, room_feed_id, is_subscribed },
    });
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ROOM_FEED, { member, room_feed_id, type, from });
  };

  // The list takes it only once.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<{ index: number }>[] }) => {
        const [first] = viewableItems;
        // Nothing in view leaves the index alone. The function from the first render can stay in
        // use because it reads no props and a state setter doesn't change.
        if (first) setCurrent(first.item.index);
      },
  );

  return (
    <View>
      <SnappableFlatList
        horizontal
        nestedScrollEnabled
        scrollEnabled={mediaList.length > 1}
        data={pages}
        keyExtractor={({ index }) => `${index}`}
        renderItem={({ item }) => (
          <MediaPage
            type={item.type}
            url={item.url}
            width={width}
            height={height}
            label={`${item.index + 1} / ${mediaList.length}`}
            isPlaying={isInFront && isParentActive && item.index === current}
            isMuted={isMuted}
            setIsMuted={setIsMuted}
            onPress={() => openViewer(item.index)}
          />
        )}
        snapPageWidth={width + CARD_MARGIN}
        disableIntervalMomentum
        viewabilityConfig={viewability}
        onViewableItemsChanged={onViewableItemsChanged}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pages}
      />
      {mediaList.length > 1 && <PageDots count={mediaList.length} current={current} />}
    </View>
  );
}

const isPage = ({ type }: RoomMedia) => type === 'image' || type === 'video';

/**
 * The gap has to stay equal to the margin in `snapPageWidth`. If they differ, each swipe stops a
 * little further off the page's edge.
 */
const styles = StyleSheet.create({
  pages: { gap: CARD_MARGIN, paddingHorizontal: CARD_MARGIN },
});
