/*
 * Draws a box that is one single button, with either an invitation to comment or the first comment
 * and its first reply, each on one line. All it shows comes from the props, and further comments
 * are ignored. The member's picture and name are drawn by the same piece in both rows, while a
 * fan's comment has a name alone.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { CommentPreview, RoomArtist } from '@/domain/rooms';
import { ChannelMark } from '../author/ChannelMark';
import { RingedPicture } from '../author/RingedPicture';

interface RoomCommentPreviewProps {
  artist: RoomArtist;
  comments: CommentPreview[];
  /** The fan has joined the member's channel. */
  isConnected: boolean;
  onPress: () => void;
}

/**
 * This flag is about the member's channel. A fan's row goes by the comment's own `isConnected`
 * instead and shows the pink mark.
 */
interface ByArtist {
  artist: RoomArtist;
  isConnected: boolean;
}

const Name = ({ children }: { children: string }) => (
  <Text numberOfLines={1} style={styles.name}>
    {children}
  </Text>
);

/**
 * A fragment, so that the picture and the name are direct children of the row and get its gap
 * between them.
 */
const ArtistName = ({ artist, isConnected }: ByArtist) => (
  <>
    <RingedPicture url={artist.profileImageUrl} size={24} />
    <View style={styles.nameRow}>
      <Name>{artist.name}</Name>
      {isConnected && <ChannelMark />}
    </View>
  </>
);

const Words = ({ children }: { children: string }) => (
  <Text numberOfLines={1} style={styles.words}>
    {children}
  </Text>
);

/** The first comment under a post, with the member's answer. It leads on to all of them. */
export function RoomCommentPreview({
  artist,
  comments,
  isConnected,
  onPress,
}: RoomCommentPreviewProps) {
  const { t } = useTranslation();
  // With an empty list this is undefined, and so is the reply below: both rows drop out and the
  // invitation is shown.
  const [comment] = comments;
  // Missing and empty replies both give undefined. The row for it takes name and picture from
  // `artist`, not from the reply.
  const reply = comment?.replies?.[0];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      {!comment && <Text style={styles.invitation}>{t('LEAVE_POST_COMMENT')}</Text>}
      {comment && (
        <View style={styles.line}>
          {comment.isArtist ? (
            <ArtistName artist={artist} isConnected={isConnected} />
          ) : (
            <View style={styles.nameRow}>
              <Name>{comment.nickname}</Name>
              {comment.isConnected && <ChannelMark isPink />}
            </View>
          )}
          <Words>{comment.text}</Words>
        </View>
      )}
      {reply && (
        <View style={styles.line}>
          <View style={styles.bar} />
          <ArtistName artist={artist} isConnected={isConnected} />
          <Words>{reply.text}</Words>
        </View>
      )}
    </Pressable>
  );
}

/**
 * A name with its mark takes at most 45 percent of the row, 135 of 300, and the words get what is
 * left. Within that share only the name shrinks, so a long one is cut before it pushes the mark
 * out. The minimum height of 24 equals the member's picture, which keeps rows without one as tall.
 */
const styles = StyleSheet.create({
  box: {
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono800,
  },
  pressed: { backgroundColor: tavioColors.Mono750 },
  invitation: { ...tavioTypography.BodyR14, color: tavioColors.Mono500 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24 },
  bar: { width: 2, height: 24, backgroundColor: tavioColors.Mono600 },
  nameRow: { flexShrink: 0, maxWidth: '45%', flexDirection: 'row', alignItems: 'center', gap: 2 },
  name: { ...tavioTypography.CaptionSB12, flexShrink: 1, color: tavioColors.Mono200 },
  words: { ...tavioTypography.CaptionR12, flex: 1, color: tavioColors.Mono300 },
});
