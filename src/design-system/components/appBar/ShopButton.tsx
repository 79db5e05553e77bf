import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { assets } from '../../assets';
import { tavioColors, tavioTypography } from '../../tokens';

interface ShopButtonProps {
  isNewShopItem: boolean;
  onPress: () => void;
}

export function ShopButton({ isNewShopItem, onPress }: ShopButtonProps) {
  return (
    <Pressable role="button" onPress={() => onPress()} style={styles.button}>
      {({ pressed }) => (
        <View style={[styles.box, pressed && styles.pressed]}>
          <Image
            source={assets.IMAGE_SHOP_BUTTON_BACKGROUND}
            style={styles.ground}
            accessibilityLabel=""
          />
          <Text style={styles.label}>Shop</Text>
          {isNewShopItem && (
            <View style={styles.dot}>
              <Text style={tavioTypography.CaptionM8}>N</Text>
            </View>
          )}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 4, paddingVertical: 10 },
  box: { width: 45, height: 24, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 6 },
  label: { ...tavioTypography.CaptionSB12, color: tavioColors.Mono900 },
  dot: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 12,
    height: 12,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tavioColors.Dim75Violet500,
  },
});
