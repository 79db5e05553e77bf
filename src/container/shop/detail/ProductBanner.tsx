/*
 * Shows a product's picture at the very top of the page, with a shade over its upper edge. The
 * size follows from the window's width; the top inset is added as padding, so the picture starts
 * below the status bar while the background reaches behind it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Picture } from '@/design-system/components/images';
import { tavioColors } from '@/design-system/tokens';
import { getShopDetailItemSize } from '../sizes';

interface ProductBannerProps {
  imageUrl: string;
  /** Leaves room for a mission's hint further down. */
  isLow: boolean;
}

const SHADE_HEIGHT = 76;
const HINT_HEIGHT = 56;

/** The pack, under the back button. */
export function ProductBanner({ imageUrl, isLow }: ProductBannerProps) {
  const { top } = useSafeAreaInsets();
  const { mainBackgroundWidth: width, mainBackgroundHeight } = getShopDetailItemSize(
    useWindowDimensions().width,
  );
  // Just the picture shrinks, not the banner. With a main height of 300 a low picture is 244 high
  // and, being centred, has 28 free above and 28 below.
  const height = mainBackgroundHeight - (isLow ? HINT_HEIGHT : 0);
  // The shade's colours are the token with two alpha digits added, 99 for 60% and 00 for clear, so
  // the token has to be a six-digit hex colour.
  return (
    <View style={[styles.banner, { height: mainBackgroundHeight + top, paddingTop: top }]}>
      <Picture
        source={imageUrl}
        accessibilityLabel=""
        contentFit="contain"
        transition={150}
        style={{ width, height }}
      />
      <LinearGradient
        colors={[`${tavioColors.Mono900}99`, `${tavioColors.Mono900}00`]}
        style={[styles.shade, { height: SHADE_HEIGHT + top }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tavioColors.Mono800,
  },
  shade: { position: 'absolute', top: 0, left: 0, right: 0 },
});
