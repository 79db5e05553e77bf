import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { tavioColors } from '../../tokens';

interface EdgeGradientProps {
  position: 'top' | 'bottom';
  height?: number;
  /** At the edge itself, with its opacity: "#RRGGBBAA". */
  color?: `#${string}`;
}

/** Darkens a picture along one edge, so that the controls above it can be read. */
export function EdgeGradient({
  position,
  height = 160,
  color = `${tavioColors.Mono900}99`,
}: EdgeGradientProps) {
  const clear = `${color.slice(0, 7)}00`;
  return (
    <LinearGradient
      colors={position === 'top' ? [color, clear] : [clear, color]}
      style={[styles.band, { height, [position]: 0 }]}
    />
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
