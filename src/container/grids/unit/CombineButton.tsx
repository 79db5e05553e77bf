/*
 * Covers its parent with a dim layer and slides a button up from the lower edge. The movement
 * belongs to mounting, so the caller shows the button by rendering it and needs no visibility
 * flag.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SolidButton } from '@/design-system/components/buttons';
import { tavioColors } from '@/design-system/tokens';

/** Slides in over the cards, from which nothing more can be chosen. */
export function CombineButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Starts 100 points below its place; the layer's hidden overflow clips whatever lies outside
  // meanwhile.
  const below = useSharedValue(100);
  // The shared value keeps its identity between renders, so the slide runs once per mount and not
  // again when the parent renders.
  useEffect(() => below.set(withTiming(0, { duration: 100 })), [below]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: below.get() }] }));

  return (
    <View style={styles.dim}>
      <Animated.View style={[styles.button, { marginBottom: bottom }, slide]}>
        <SolidButton text={t('UNIT_GRID_COMBINE_CTA')} onPress={onPress} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: tavioColors.Dim70Black,
  },
  button: { flexDirection: 'row', paddingVertical: 12, paddingHorizontal: 16 },
});
