import { StyleSheet, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { useFadeOut } from './useFadeOut';

/** A view that comes with a short fade, and in browsers also leaves with one. */
export function FadingLayer({ style, ...props }: ViewProps) {
  const layer = useFadeOut();
  return <Animated.View {...props} ref={layer} style={[styles.fadeIn, style]} />;
}

const styles = StyleSheet.create({
  fadeIn: { animationName: { from: { opacity: 0 } }, animationDuration: 150 },
});
