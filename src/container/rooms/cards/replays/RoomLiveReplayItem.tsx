/*
 * Draws the card of a replay, with its press area as a separate layer that fills the card behind
 * the content. The text, tag and thumbnail let touches fall through to that layer, while the
 * author's row can still take its own. A press hands the video to the screen first and then tells
 * the optional listener.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Tag } from '@/design-system/components/tag';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { RoomFeedReplay, RoomVideoItem } from '@/domain/rooms';
import { CardAuthor, type CardAuthorProps } from '../author/CardAuthor';
import { LiveVideoThumbnail } from './LiveVideoThumbnail';

interface RoomLiveReplayItemProps extends CardAuthorProps {
  item: RoomFeedReplay;
  /** Opens the replay: the screen's `useLiveClip` has it. */
  onVideoItemClick: (videoItem: RoomVideoItem) => void;
  /** Told after that. */
  onItemClick?: (videoItem: RoomVideoItem) => void;
}

/** A broadcast of a member's that can be watched again. */
export function RoomLiveReplayItem({
  item,
  onVideoItemClick,
  onItemClick,
  ...author
}: RoomLiveReplayItemProps) {
  // The pressable layer has no children, so a screen reader knows it only by the label made from
  // these two.
  const { artist, textContent, videoItem } = item;
  return (
    <View style={styles.card}>
      {/* Lies below all that the card shows, so that its author can be pressed by themselves. */}
      <Pressable
        role="button"
        aria-label={`${artist.name}, ${textContent}`}
        onPress={() => {
          onVideoItemClick(videoItem);
          // Tells of the press, not of an open replay: the call before it may have led to the
          // question about joining.
          onItemClick?.(videoItem);
        }}
        style={({ pressed }) => [styles.ground, pressed && styles.pressed]}
      />
      <View style={styles.top}>
        <CardAuthor item={item} {...author} />
        <Tag text="Live Replay" size="H24" containerStyle={styles.untouched} />
      </View>
      <View style={styles.untouched}>
        <Text style={styles.text}>{textContent}</Text>
        <LiveVideoThumbnail {...videoItem} />
      </View>
    </View>
  );
}

/**
 * The order of children matters: `ground` comes first, so the rest is drawn over it. 'box-none'
 * makes only the row itself transparent to touches, not its children, which is why the tag needs
 * `untouched` as well.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginTop: 8,
    marginBottom: 32,
    marginHorizontal: 16,
    padding: 16,
  },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 16, backgroundColor: tavioColors.Mono800 },
  pressed: { backgroundColor: tavioColors.Mono750 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    pointerEvents: 'box-none',
  },
  untouched: { pointerEvents: 'none' },
  text: { ...tavioTypography.BodyR14, marginBottom: 16 },
});
