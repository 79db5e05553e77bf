/*
 * Draws one answer of the survey as a bordered tile with an icon above its text. Colours and icon
 * come from the caller, so the tile knows nothing of the answer it stands for.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface LiveSessionQualityCheckButtonProps {
  text: string;
  icon: ReactNode;
  /**
   * Fills the tile at rest. While pressed, `borderColor` fills it instead, and the border merges
   * with the surface.
   */
  backgroundColor: string;
  borderColor: string;
  onPress: () => void;
}

export const LiveSessionQualityCheckButton = ({
  text,
  icon,
  backgroundColor,
  borderColor,
  onPress,
}: LiveSessionQualityCheckButtonProps) => (
  <Pressable
    role="button"
    onPress={() => onPress()}
    style={({ pressed }) => [
      styles.button,
      { backgroundColor: pressed ? borderColor : backgroundColor, borderColor },
    ]}
  >
    {icon}
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/**
 * `flex: 1` makes tiles in the same row share its width equally, whatever the length of their
 * texts.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 19,
    borderWidth: 1,
    borderRadius: 12,
  },
  text: { ...tavioTypography.BodyM16, color: tavioColors.Mono300, textAlign: 'center' },
});
