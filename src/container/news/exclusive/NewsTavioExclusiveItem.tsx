/*
 * Draws one row of the exclusive list: a picture, a title, a body and the age of the content, all
 * inside a single pressable. It holds no state and opens nothing itself, since a press goes
 * straight to the handler that the list passes in.
 */
import { Pressable, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { Picture } from '@/design-system/components/images';
import { Age } from '@/design-system/components/texts';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { ExclusiveItem } from '@/domain/news';

interface NewsTavioExclusiveItemProps {
  content: ExclusiveItem;
  onPress: () => void;
}

/** A video or page for an artist's fans. Its lines keep their height when they are empty. */
export function NewsTavioExclusiveItem({ content, onPress }: NewsTavioExclusiveItemProps) {
  // Lines grow with the system's font size, so the reserved heights are multiplied by it. At a
  // scale of 1.5 the title keeps 33 and the body 30, even when there is no text.
  const { fontScale } = useWindowDimensions();
  return (
    <Pressable role="button" onPress={onPress} style={styles.item}>
      <Picture
        source={content.thumbnailImageUrl}
        accessibilityLabel=""
        transition={150}
        style={styles.thumbnail}
      />
      <Text style={[styles.title, { minHeight: 22 * fontScale }]}>{content.title}</Text>
      <Text style={[styles.body, { minHeight: 20 * fontScale }]}>{content.body?.trim()}</Text>
      <Age since={content.createdAt} style={styles.age} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { paddingHorizontal: 20 },
  thumbnail: {
    aspectRatio: 1.781915,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: tavioColors.Mono750,
    backgroundColor: tavioColors.Mono800,
  },
  title: { ...tavioTypography.SubtitleSB16, marginTop: 12 },
  body: { ...tavioTypography.BodyR14, marginTop: 4, color: tavioColors.Mono300 },
  age: { ...tavioTypography.CaptionR12, marginTop: 4, color: tavioColors.Mono500 },
});
