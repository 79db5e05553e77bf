import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { assets } from '@/design-system/assets';
import { Picture } from '@/design-system/components/images';
import { tavioColors } from '@/design-system/tokens';

/** The album's cover as a record that turns evenly. Its edge and its hub keep still, as light on them does. */
export const TurningRecord = ({ cover }: { cover: string }) => (
  <View style={styles.record}>
    <Image source={assets.MELODEX_LAYER1} accessibilityLabel="" style={StyleSheet.absoluteFill} />
    <Animated.View style={[styles.layer, styles.cover]}>
      <Picture source={cover} accessibilityLabel="" style={StyleSheet.absoluteFill} />
    </Animated.View>
    <View style={[styles.layer, styles.hub]}>
      <Image source={assets.MELODEX_LAYER3} accessibilityLabel="" style={StyleSheet.absoluteFill} />
    </View>
  </View>
);

/** The layers are drawn for a record of this width, and grow with it. */
const inset = (distance: number) => {
  const part = `${(distance / 247) * 100}%` as const;
  return { top: part, right: part, bottom: part, left: part };
};

const styles = StyleSheet.create({
  record: { aspectRatio: 1 },
  layer: { position: 'absolute' },
  cover: {
    ...inset(8),
    overflow: 'hidden',
    borderRadius: 999,
    backgroundColor: tavioColors.Mono800,
    animationName: { to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: 8000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
  hub: inset(83.5),
});
