/*
 * Draws the small button that switches a text between original and translation; it keeps no state,
 * so the label follows `isTranslated` from its owner.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface TranslateTextButtonProps {
  isTranslated: boolean;
  onPress: () => void;
  /**
   * Applied last, so it wins over the button's own styles, also while it is pressed.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

export function TranslateTextButton({
  isTranslated,
  onPress,
  containerStyle,
}: TranslateTextButtonProps) {
  const { t } = useTranslation();
  // The label is small, so presses up to 8 outside its edges count too.
  return (
    <Pressable
      role="button"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, containerStyle]}
    >
      <Text style={styles.label}>
        {t(isTranslated ? 'SEE_ORIGINAL_TEXT' : 'SEE_TRANSLATED_TEXT')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', paddingVertical: 4 },
  pressed: { opacity: 0.6 },
  label: { ...tavioTypography.CaptionM12, color: tavioColors.Mono500 },
});
