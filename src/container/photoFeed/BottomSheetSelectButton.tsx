/*
 * Draws a full-width row with a title and a chevron, and calls onPress when pressed. The chevron
 * has an empty alt because it is decoration; the title is what names the button.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface BottomSheetSelectButtonProps {
  title: string;
  onPress: () => void;
}

/** One choice of several in a sheet, each of which leads on. */
export const BottomSheetSelectButton = ({ title, onPress }: BottomSheetSelectButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={styles.title}>{title}</Text>
    <Image source={assets.ICON_CHEVRON_RIGHT_MONO200} alt="" style={styles.icon} />
  </Pressable>
);

/**
 * The title takes the free width, which pushes the chevron to the right edge. Since 52 is a
 * minimum height, a title that wraps makes the button taller instead of being cut off.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: '100%',
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: tavioColors.Mono600,
    borderRadius: 12,
  },
  pressed: { backgroundColor: tavioColors.Mono700 },
  title: { ...tavioTypography.SubtitleSB14, flex: 1 },
  icon: { width: 20, height: 20 },
});
