import { memo } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, typography } from '@/design-system/tokens';

interface Look {
  color: string;
  textColor: string;
  /** Shown where the caller gives no text. */
  text?: string;
}

const PLAIN: Look = { color: colors.mono600, textColor: colors.tavioWhite };

const LOOKS: Partial<Record<string, Look>> = {
  grand: { color: colors.red300, textColor: colors.red800, text: 'Grand' },
  solo: { color: colors.green300, textColor: colors.green800, text: 'Solo' },
  event: { color: colors.turquoise300, textColor: colors.turquoise800, text: 'Event' },
  rankFirst: { color: colors.violet600, textColor: colors.tavioWhite },
  rankRest: { color: colors.violet400, textColor: colors.tavioWhite },
};

export interface DarkLabelProps {
  /** "grand", "solo", "event", "rankFirst" or "rankRest"; all others look plain. */
  type?: string;
  labelText?: string;
  labelStyle?: StyleProp<ViewStyle>;
}

/** A small coloured chip: a kind of vote, a rank or a state. */
export const DarkLabel = memo(function DarkLabel({
  type = 'default',
  labelText,
  labelStyle,
}: DarkLabelProps) {
  const { color, textColor, text } = LOOKS[type] ?? PLAIN;
  return (
    <View style={[styles.chip, { backgroundColor: color }, labelStyle]}>
      <Text style={[typography.caption_1, { color: textColor }]}>{labelText || text}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    height: 20,
    paddingHorizontal: 8,
    borderRadius: 4,
  },
});
