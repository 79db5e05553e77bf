import { memo } from 'react';
import { Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { ChevronDownIcon, ChevronUpIcon } from '@/design-system/icons';
import { colors, typography } from '@/design-system/tokens';

interface DarkSubtitleAccordionProps {
  text: string;
  onPress: () => void;
  isOpened: boolean;
  outerContainerStyle?: StyleProp<ViewStyle>;
}

/** The title of a section that opens and closes. */
export const DarkSubtitleAccordion = memo(function DarkSubtitleAccordion({
  text,
  onPress,
  isOpened,
  outerContainerStyle,
}: DarkSubtitleAccordionProps) {
  const Mark = isOpened ? ChevronUpIcon : ChevronDownIcon;
  return (
    <Pressable
      role="button"
      aria-expanded={isOpened}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, outerContainerStyle]}
    >
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
      <Mark color={colors.mono600} />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    height: 52,
    paddingHorizontal: 20,
  },
  pressed: { backgroundColor: colors.mono750 },
  text: { ...typography.title_3, flexShrink: 1, color: colors.tavioWhite },
});
