import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { textAlign } from './textAlign';

export interface BodyTextProps {
  text: string;
  /** "start", "center" or "end". */
  align?: string;
  outerContainerStyle?: StyleProp<ViewStyle>;
}

/** A heading in what the artist's team tells about a vote. */
export const DarkDetailTitleContainer = memo(function DarkDetailTitleContainer({
  text,
  align,
  outerContainerStyle,
}: BodyTextProps) {
  const { i18n } = useTranslation();
  // The display face has Latin letters only.
  const type = i18n.resolvedLanguage === 'en' ? typography.header_4 : typography.title_3;
  return (
    <View style={[styles.row, outerContainerStyle]}>
      <Text role="heading" style={[type, styles.text, { textAlign: textAlign(align) }]}>
        {text}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', justifyContent: 'center', minHeight: 36, paddingHorizontal: 20 },
  text: { color: colors.tavioWhite },
});
