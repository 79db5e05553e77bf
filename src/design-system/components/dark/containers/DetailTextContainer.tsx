import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import type { BodyTextProps } from './DarkDetailTitleContainer';
import { textAlign } from './textAlign';

/** A paragraph in what the artist's team tells about a vote. */
export const DetailTextContainer = memo(function DetailTextContainer({
  text,
  align,
  outerContainerStyle,
}: BodyTextProps) {
  return (
    <View style={[styles.block, outerContainerStyle]}>
      <Text style={[styles.text, { textAlign: textAlign(align) }]}>{text}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', paddingHorizontal: 20 },
  text: { ...typography.paragraph_2, color: colors.mono200 },
});
