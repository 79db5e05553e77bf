import { StyleSheet, View } from 'react-native';
import { LottiePlayer, type AnimationSource } from '../../animations';

interface FullScreenLottieProps {
  source: AnimationSource;
  onAnimationFinish?: () => void;
}

/** Plays a small animation once in the middle of its parent. Touches pass through it. */
export function FullScreenLottie({ source, onAnimationFinish }: FullScreenLottieProps) {
  return (
    <View aria-hidden style={styles.layer}>
      <LottiePlayer
        source={source}
        loop={false}
        resizeMode="cover"
        style={styles.animation}
        onAnimationFinish={() => onAnimationFinish?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  animation: { width: 120, height: 120 },
});
