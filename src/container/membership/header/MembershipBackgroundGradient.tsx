import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet } from 'react-native';
import { IMAGE_LIVE_MEMBERSHIP_HEADER } from '@/design-system/assets/images';
import { tavioColors } from '@/design-system/tokens';

/** Violet light from above, behind the top of the page, and a fan's pass in it. */
export const MembershipBackgroundGradient = () => (
  <LinearGradient
    colors={[tavioColors.Violet900, `${tavioColors.Violet900}00`]}
    style={styles.light}
  >
    <Image source={IMAGE_LIVE_MEMBERSHIP_HEADER} alt="" style={styles.picture} />
  </LinearGradient>
);

const styles = StyleSheet.create({
  light: { position: 'absolute', top: 0, left: 0, right: 0, height: 400, pointerEvents: 'none' },
  picture: { position: 'absolute', top: 0, right: 0, width: 160, height: 150 },
});
