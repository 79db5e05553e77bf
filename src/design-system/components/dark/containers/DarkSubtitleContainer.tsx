import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';

interface DarkSubtitleContainerProps {
  text: string;
  /** Stands right after the text. */
  icon?: ReactNode;
  outerContainerStyle?: StyleProp<ViewStyle>;
}

/** The title of a section. */
export const DarkSubtitleContainer = memo(function DarkSubtitleContainer({
  text,
  icon,
  outerContainerStyle,
}: DarkSubtitleContainerProps) {
  return (
    <View style={[styles.row, outerContainerStyle]}>
      <Text role="heading" numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {icon}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    width: '100%',
    height: 24,
    paddingHorizontal: 20,
  },
  text: { ...typography.title_3, flexShrink: 1, color: colors.tavioWhite },
});
