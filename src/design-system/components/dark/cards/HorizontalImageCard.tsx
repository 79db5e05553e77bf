import { memo } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';
import { Thumbnail } from './Thumbnail';

interface HorizontalImageCardProps {
  onPress: () => void;
  selected?: boolean;
  imgUrl: string;
  titleText: string;
  descriptionText: string;
  outerContainerStyle?: StyleProp<ViewStyle>;
}

/** One choice of a poll. */
export const HorizontalImageCard = memo(function HorizontalImageCard({
  onPress,
  selected = false,
  imgUrl,
  titleText,
  descriptionText,
  outerContainerStyle,
}: HorizontalImageCardProps) {
  return (
    <Pressable
      role="button"
      aria-pressed={selected}
      aria-selected={selected}
      onPress={() => onPress()}
      style={({ pressed }) => [
        styles.card,
        selected && styles.selected,
        pressed && styles.pressed,
        outerContainerStyle,
      ]}
    >
      <Thumbnail uri={imgUrl} size={40} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {titleText}
        </Text>
        <Text numberOfLines={1} style={styles.description}>
          {descriptionText}
        </Text>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    width: '100%',
    height: 66,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: 'black',
    backgroundColor: colors.mono750,
  },
  selected: { borderColor: colors.violet300 },
  pressed: { backgroundColor: colors.mono600 },
  texts: { flexShrink: 1 },
  title: { ...typography.title_3, color: colors.tavioWhite },
  description: { ...typography.subtitle_3, color: colors.mono400 },
});
