/*
 * Lays out the name with its mark, the age and the text of a comment or reply, and swaps the text
 * for its translation on request. The caller supplies the translate function, so the same layout
 * serves both kinds.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CommentAge } from '@/container/comments';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Reply } from '@/domain/rooms';
import { TranslateTextButton, useTranslatedText } from '../../cards';

interface CommentTextProps {
  /** A comment, or a reply to one. */
  item: Reply;
  /** Stands after the name. */
  mark: ReactNode;
  onPressName: () => void;
  translate: () => Promise<{ translatedContent: string }>;
  /** Offers the translation; default true. */
  isTranslatable?: boolean;
  /** What it is, for events. */
  kind: string;
}

/** Who has written something, when, and what. */
export function CommentText({
  item,
  mark,
  onPressName,
  translate,
  isTranslatable = true,
  kind,
}: CommentTextProps) {
  // Called even when no translation is offered, since a hook may not be conditional. Without the
  // button nothing here toggles it.
  const { shownText, isTranslated, toggleTranslation } = useTranslatedText({
    text: item.text,
    translate,
    kind,
  });
  return (
    <View style={styles.block}>
      <View style={styles.nameRow}>
        <Pressable role="button" hitSlop={8} onPress={onPressName} style={styles.name}>
          <Text numberOfLines={1} style={tavioTypography.CaptionSB12}>
            {item.nickname}
          </Text>
          {mark}
        </Pressable>
        <CommentAge since={item.createdAt} />
      </View>
      <Text style={styles.text}>{shownText}</Text>
      {isTranslatable && (
        <TranslateTextButton isTranslated={isTranslated} onPress={toggleTranslation} />
      )}
    </View>
  );
}

/**
 * The name may shrink and is cut to one line, so a long one does not push the age out of the row.
 * The block takes the width left beside the picture.
 */
const styles = StyleSheet.create({
  block: { flex: 1 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { ...tavioTypography.BodyR14, color: tavioColors.Mono200 },
});
