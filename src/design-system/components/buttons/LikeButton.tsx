import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { formatBigNumbersWithDecimal } from '@/utils/numberFormat';
import { assets } from '../../assets';
import { TALLER_TOUCH_AREA } from '../../theme';
import { tavioColors, tavioTypography, type TavioColor } from '../../tokens';

interface LikeButtonProps {
  isLiked: boolean;
  count: number;
  /** Of the heart while the fan hasn't pressed it. */
  heartColor: TavioColor;
  countColor: TavioColor;
  onPress: () => void;
}

/** The heart of a post or a comment, and how many have pressed it. */
export function LikeButton({ isLiked, count, heartColor, countColor, onPress }: LikeButtonProps) {
  return (
    <Pressable
      role="button"
      aria-pressed={isLiked}
      hitSlop={TALLER_TOUCH_AREA}
      onPress={onPress}
      style={styles.button}
    >
      <Image
        source={isLiked ? assets.ICON_FAVORITE_RED500 : assets.ICON_FAVORITE_OUTLINE}
        tintColor={tavioColors[isLiked ? 'Red500' : heartColor]}
        alt=""
        style={styles.heart}
      />
      <Text style={[tavioTypography.BodyM14, { color: tavioColors[countColor] }]}>
        {formatBigNumbersWithDecimal(count)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  heart: { width: 20, height: 20 },
});
