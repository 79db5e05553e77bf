import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface ColourBandProps {
  /** "#rrggbb" */
  colour: string;
  /** How far the room is scrolled. */
  offset: SharedValue<number>;
}

/** Of the smallest one. Where there is none, the light would still shine where the filter begins. */
const STATUS_BAR = 24;

/** Light in the member's colour behind the top of their room. It scrolls away with what it shines on. */
export function ColourBand({ colour, offset }: ColourBandProps) {
  const { top } = useSafeAreaInsets();
  const following = useAnimatedStyle(() => ({ transform: [{ translateY: -offset.get() }] }));
  return (
    <Animated.View style={[styles.band, { top: Math.min(0, top - STATUS_BAR) }, following]}>
      <LinearGradient
        colors={[`${colour}4C`, `${colour}00`]}
        locations={[0, 0.8]}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, height: 332, pointerEvents: 'none' },
});
