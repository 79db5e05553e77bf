/*
 * Draws one post from top to bottom: its author, its text with a switch for the translation, and
 * its media. The translation state comes from the hooks called here, while the sound switch
 * belongs to the parent and is just passed through. Being memoised, it renders again from outside
 * only when a prop changes, so the parent should keep its callbacks and log parameters stable.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkedText } from '@/container/notices';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { RoomPost } from '@/domain/rooms';
import {
  RoomArtistInfo,
  RoomPostMediaPreview,
  TranslateTextButton,
  useGetRoomPostTranslatedContents,
  useTranslatedText,
} from '../cards';

interface PostDetailContentSectionProps {
  postItem: RoomPost;
  /** The fan has joined the channel of the member whose post it is. */
  isConnected: boolean;
  /** One sound switch for all of its videos. */
  isMuted: boolean;
  setIsMuted: (isMuted: boolean) => void;
  /**
   * Taken from the preview's own props, so the two types cannot drift apart.
   */
  logParams: Parameters<typeof RoomPostMediaPreview>[0]['logParams'];
  onPressArtistInfo: () => void;
}

/** A whole post. Whatever becomes of the comments below, its videos play on. */
export const PostDetailContentSection = memo(function PostDetailContentSection({
  postItem,
  isConnected,
  isMuted,
  setIsMuted,
  logParams,
  onPressArtistInfo,
}: PostDetailContentSectionProps) {
  // The default covers undefined alone, not null. It lets the length be read below for a post
  // without media.
  const { id, artist, createdAt, textContent, media = [], mediaAspectRatio } = postItem;
  const { translateRoomPost } = useGetRoomPostTranslatedContents({ postId: id });
  const { shownText, isTranslated, toggleTranslation } = useTranslatedText({
    text: textContent,
    translate: translateRoomPost,
    kind: 'artist_post',
  });

  // The original text decides whether the block appears, so an empty post shows neither text nor
  // translation button. Media stands outside the inset and keeps the full width.
  return (
    <View style={styles.post}>
      <View style={styles.inset}>
        <RoomArtistInfo
          artist={artist}
          createdAt={createdAt}
          isConnected={isConnected}
          onPress={onPressArtistInfo}
        />
        {textContent !== '' && (
          <View>
            <LinkedText text={shownText} style={styles.text} />
            <TranslateTextButton isTranslated={isTranslated} onPress={toggleTranslation} />
          </View>
        )}
      </View>
      {media.length > 0 && (
        <RoomPostMediaPreview
          mediaList={media}
          mediaAspectRatio={mediaAspectRatio}
          isParentActive
          isMuted={isMuted}
          setIsMuted={setIsMuted}
          logParams={logParams}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  post: { gap: 8, paddingTop: 16, paddingBottom: 24 },
  inset: { gap: 8, paddingHorizontal: 16 },
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono200 },
});
