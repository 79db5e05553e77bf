/*
 * Shows the first lines of a post, as written or translated, with a button to switch between the
 * two. The button stands beside the pressable text and not inside it, so translating doesn't open
 * the post. A new `shownText` makes `ThreeLines` start over and find its cut again.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useCardWidth } from '../cardWidth';
import { ThreeLines } from './threeLines/ThreeLines';
import { TranslateTextButton } from './TranslateTextButton';
import { useGetRoomPostTranslatedContents } from './useGetRoomPostTranslatedContents';
import { useTranslatedText } from './useTranslatedText';

interface RoomPostTextPreviewProps {
  text: string;
  postId: number;
  onPress: () => void;
}

/** The beginning of a post. It leads on to the whole. */
export function RoomPostTextPreview({ text, postId, onPress }: RoomPostTextPreviewProps) {
  // `ThreeLines` measures at this width, so it has to match the room the text gets on the card.
  const width = useCardWidth();
  const { translateRoomPost } = useGetRoomPostTranslatedContents({ postId });
  const { shownText, isTranslated, toggleTranslation } = useTranslatedText({
    text,
    translate: translateRoomPost,
    kind: 'artist_post',
  });

  return (
    <View>
      <Pressable role="button" onPress={onPress}>
        <ThreeLines text={shownText} width={width} style={styles.text} />
      </Pressable>
      <TranslateTextButton isTranslated={isTranslated} onPress={toggleTranslation} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono200 },
});
