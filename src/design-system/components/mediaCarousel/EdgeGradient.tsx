import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { tavioColors } from '../../tokens';

const dark = `${tavioColors.Mono900}99` as const;
const clear = `${tavioColors.Mono900}00` as const;

/** Darkens a picture along one edge, so that the controls above it can be read. */
export function EdgeGradient({ position }: { position: 'top' | 'bottom' }) {
  return (
    <LinearGradient
      colors={position === 'top' ? [dark, clear] : [clear, dark]}
      style={[styles.band, { [position]: 0 }]}
    />
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, height: 160, pointerEvents: 'none' },
});
