import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LottiePlayer } from '@/design-system/animations';
import { assets } from '@/design-system/assets';

const STARTS_AFTER_MS = 1700;

/** The light into which the used cards dissolve. It plays once, some time after it was mounted. */
export function UnitGridResultLottie() {
  const [isPlaying, setIsPlaying] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPlaying(true), STARTS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  if (!isPlaying) return null;
  return (
    <LottiePlayer
      source={assets.ANIM_UNIT_GRID_RESULT}
      loop={false}
      keepsPictures={false}
      resizeMode="cover"
      style={styles.layer}
      onAnimationFinish={() => setIsPlaying(false)}
    />
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
