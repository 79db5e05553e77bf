/*
 * Draws the button that creates a moment, with the price beside its text. Once the moment exists,
 * the button changes its text, loses the price and can't be pressed, whatever the disabled prop
 * says.
 */
import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { SolidButton } from '@/design-system/components/buttons';
import { SOLID_BUTTON_THEME } from '@/design-system/theme';
import { tavioTypography } from '@/design-system/tokens';

interface CreateMomentButtonProps {
  /** In points. */
  price?: number;
  /** The fan has made their one moment of this broadcast. */
  isAlreadyCreated: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function CreateMomentButton({
  price,
  isAlreadyCreated,
  disabled,
  onPress,
}: CreateMomentButtonProps) {
  const { t } = useTranslation();
  // The price is the button's own child, so it has to take the text colour of the button's state
  // itself.
  const { text } = SOLID_BUTTON_THEME.Primary[disabled ? 'disabled' : 'default'];
  // Left out while the price is undefined. A price of 0 is still shown, because the check is for
  // undefined and not for a falsy value.
  const priceTag = () => (
    <View style={styles.price}>
      <Image source={assets.IMAGE_POINT_COIN} accessibilityLabel="" style={styles.coin} />
      <Text style={[tavioTypography.SubtitleSB16, text]}>{price}</Text>
    </View>
  );
  return (
    <SolidButton
      text={t(isAlreadyCreated ? 'MOMENT_DISABLE_BUTTON_TEXT' : 'MOMENT_CREATE')}
      disabled={disabled || isAlreadyCreated}
      rightIcon={isAlreadyCreated || price === undefined ? undefined : priceTag}
      onPress={() => onPress()}
      containerStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row' },
  price: { flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 4 },
  coin: { width: 20, height: 20, transform: [{ rotate: '-15deg' }] },
});
