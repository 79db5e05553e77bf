/*
 * Puts a post's card together from its author, text, media and comments. Text and media are left
 * out when empty, while the comment box is there even without comments. The text and the comment
 * box lead to the same detail screen, and the media open a viewer of their own. Props that aren't
 * named here travel on to the author's row, and the channel and event data among them are read
 * here as well.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import type { RoomFeedPost } from '@/domain/rooms';
import type { MainStackParamList } from '@/navigation/main/params';
import { CardAuthor, type CardAuthorProps } from '../author/CardAuthor';
import { channelOf } from '../author/channelOf';
import { CARD_MARGIN } from '../cardWidth';
import { RoomPostMediaPreview } from '../media/RoomPostMediaPreview';
import { RoomCommentPreview } from './RoomCommentPreview';
import { RoomPostTextPreview } from './RoomPostTextPreview';

interface RoomPostItemProps extends CardAuthorProps {
  item: RoomFeedPost;
  /** Its videos may play. */
  isParentActive: boolean;
  /** One sound switch for all videos of the screen. */
  isMuted: boolean;
  setIsMuted: (isMuted: boolean) => void;
}

/** A post in a feed of rooms. Give it a key with its id: lists use their rows again. */
export function RoomPostItem({
  item,
  isParentActive,
  isMuted,
  setIsMuted,
  ...author
}: RoomPostItemProps) {
  // A post may come without media: the empty default lets the length be read below without a
  // check.
  const { id, artist, textContent, media = [], mediaAspectRatio, comments } = item;
  const navigation = useNavigation<NavigationProp<MainStackParamList>>();
  // No matching channel counts as not joined. The result decides the mark beside the member's name
  // in the comments and `is_subscribed` in the media's events.
  const isConnected = channelOf(author.channelInfo, artist.name)?.isConnected ?? false;

  const openPost = () => navigation.navigate('RoomPostDetailScreen', { postId: id });
  // Only a press on the text logs this event here, as the comment box calls `openPost` directly.
  // The type 'feed_detail' tells it from a press on the media, which logs the same event with
  // 'detail'.
  const openPostFromText = () => {
    openPost();
    logEvent(ANALYTICS_EVENT_KEY.CLICK_ROOM_FEED, {
      member: artist.name,
      room_feed_id: id,
      type: 'feed_detail',
      from: author.logParams?.from ?? '',
    });
  };

  return (
    <View style={styles.card}>
      <View style={styles.inset}>
        <CardAuthor item={item} {...author} />
        {textContent !== '' && (
          <RoomPostTextPreview text={textContent} postId={id} onPress={openPostFromText} />
        )}
      </View>
      {media.length > 0 && (
        <RoomPostMediaPreview
          mediaList={media}
          mediaAspectRatio={mediaAspectRatio}
          isParentActive={isParentActive}
          isMuted={isMuted}
          setIsMuted={setIsMuted}
          logParams={{
            member: artist.name,
            room_feed_id: id,
            is_subscribed: isConnected,
            type: 'detail',
          }}
        />
      )}
      <View style={[styles.inset, media.length > 0 && styles.belowMedia]}>
        <RoomCommentPreview
          artist={artist}
          comments={comments}
          isConnected={isConnected}
          onPress={openPost}
        />
      </View>
    </View>
  );
}

/**
 * The media stand outside the insets because their list brings its own side padding, which scrolls
 * along with the pages. `belowMedia` adds 8 to the card's gap of 8, so the comments start 16 below
 * them.
 */
const styles = StyleSheet.create({
  card: { gap: 8, marginTop: 8, marginBottom: 32 },
  inset: { gap: 8, paddingHorizontal: CARD_MARGIN },
  belowMedia: { marginTop: 8 },
});
