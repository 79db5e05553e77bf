import { StyleSheet, View } from 'react-native';
import { LottieAnim, type AnimationSource } from '@/design-system/animations';

/** Light that plays over a card or a slot without end. */
export const SlotEffect = ({ source }: { source: AnimationSource }) => (
  <View style={styles.layer}>
    <LottieAnim source={source} containerStyle={styles.animation} />
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  animation: { width: '100%', height: '100%' },
});
