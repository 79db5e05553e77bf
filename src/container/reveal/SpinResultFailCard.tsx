import { Image, StyleSheet } from 'react-native';
import { assets } from '@/design-system/assets';
import { widthRatioForVossel } from '@/design-system/tokens';

/** Lies there in place of a card where nothing was won. */
export const SpinResultFailCard = ({ onImageLoadEnd }: { onImageLoadEnd: () => void }) => (
  <Image
    source={assets.IMAGE_SPIN_CARD_FAILED}
    alt=""
    resizeMode="contain"
    onLoadEnd={onImageLoadEnd}
    style={styles.card}
  />
);

const styles = StyleSheet.create({
  card: { width: '100%', height: 'auto', aspectRatio: widthRatioForVossel },
});
