import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface ColourBandProps {
  /** "#rrggbb" */
  colour: string;
  /** How far the room is scrolled. */
  offset: SharedValue<number>;
}

/** Light in the member's colour behind the top of their room. It scrolls away with what it shines on. */
export function ColourBand({ colour, offset }: ColourBandProps) {
  const following = useAnimatedStyle(() => ({ transform: [{ translateY: -offset.get() }] }));
  return (
    <Animated.View style={[styles.band, following]}>
      <LinearGradient
        colors={[`${colour}4C`, `${colour}00`]}
        locations={[0, 0.8]}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 332, pointerEvents: 'none' },
});
