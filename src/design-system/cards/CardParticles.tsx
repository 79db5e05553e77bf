/*
 * Plays one animation through the overlay portal. Nothing in here reports its end or takes it
 * away, so the parent decides how long it stays mounted.
 */
import { StyleSheet, View } from 'react-native';
import { LottiePlayer } from '../animations';
import { ANIM_SPECIAL_VOSSEL_PARTICLE } from '../assets/animations';
import { OverlayPortal } from '../overlays/OverlayPortal';

/** Greets new cards: particles rise once over everything that the screen shows. */
export const CardParticles = () => (
  <OverlayPortal>
    <View style={styles.particles}>
      <LottiePlayer
        source={ANIM_SPECIAL_VOSSEL_PARTICLE}
        loop={false}
        resizeMode="cover"
        style={styles.animation}
      />
    </View>
  </OverlayPortal>
);

/**
 * The box is 812 high on screens of any height; "cover" fills it and crops what is left over.
 */
const styles = StyleSheet.create({
  particles: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: 812,
    pointerEvents: 'none',
  },
  animation: { width: '100%', height: '100%' },
});
