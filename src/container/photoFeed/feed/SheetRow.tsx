/*
 * Draws one pressable row for a bottom sheet, an icon and a text in the same colour. What it says
 * and does comes from the props, so a sheet can add an action without styling it again.
 */
import { Image, Pressable, StyleSheet, Text, type ImageSourcePropType } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface SheetRowProps {
  icon: ImageSourcePropType;
  text: string;
  color: string;
  onPress: () => void;
}

/** Something to do with a post. */
export const SheetRow = ({ icon, text, color, onPress }: SheetRowProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Image source={icon} tintColor={color} alt="" style={styles.icon} />
    <Text style={[tavioTypography.SubtitleSB16, { color }]}>{text}</Text>
  </Pressable>
);

/**
 * The side margin of -8 undoes the padding of 8: icon and text keep the sheet's own edge, while
 * the pressed background reaches 8 beyond it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: -8,
    padding: 8,
    borderRadius: 12,
  },
  pressed: { backgroundColor: tavioColors.Mono700 },
  icon: { width: 24, height: 24 },
});
