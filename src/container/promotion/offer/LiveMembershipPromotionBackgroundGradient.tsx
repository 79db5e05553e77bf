/*
 * Draws the backdrop of the promotion page, a gradient from violet to nothing with a picture at
 * its top. The end colour is the same violet with an alpha of 00 appended, which works only while
 * the token is a six-digit hex colour.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet } from 'react-native';
import { IMAGE_LIVE_MEMBERSHIP_PROMOTION_BG } from '@/design-system/assets/images';
import { tavioColors } from '@/design-system/tokens';

/** Violet light and confetti behind the top of the page. */
export const LiveMembershipPromotionBackgroundGradient = () => (
  <LinearGradient
    colors={[tavioColors.Violet900, `${tavioColors.Violet900}00`]}
    style={styles.light}
  >
    <Image source={IMAGE_LIVE_MEMBERSHIP_PROMOTION_BG} alt="" style={styles.picture} />
  </LinearGradient>
);

/**
 * The picture doesn't shrink on a narrow screen but loses both sides evenly: at 360 wide, 32
 * points each.
 */
const styles = StyleSheet.create({
  light: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 480,
    alignItems: 'center',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  picture: { width: 424, height: 292, flexShrink: 0 },
});
