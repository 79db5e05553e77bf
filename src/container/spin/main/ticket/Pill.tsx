/*
 * Draws the inside of a pill, a tilted picture beside a text, and shares the style of the shell
 * around it, so that the caller decides whether that shell can be pressed.
 */
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { tavioColors, tavioTypography } from '@/design-system/tokens';

interface PillProps {
  image: ImageSourcePropType;
  amount: string;
}

/** What lies in a pill: a sign, and how many of it the fan has. */
export const Pill = ({ image, amount }: PillProps) => (
  <>
    <View style={styles.sign}>
      <Image source={image} alt="" style={styles.image} />
    </View>
    <Text style={styles.amount}>{amount}</Text>
  </>
);

/**
 * Tilted by 15 degrees, the 26 point image takes up about 31.8 points each way, which just fits
 * the 32 point box.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: tavioColors.Mono800,
  },
  sign: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  image: { width: 26, height: 26, transform: [{ rotate: '-15deg' }] },
  amount: { ...tavioTypography.BodyM14, marginHorizontal: 4 },
});
/**
 * Pill returns a fragment, so its parent must wear this style to set picture and text in a row.
 */
export const pillStyle = styles.pill;
