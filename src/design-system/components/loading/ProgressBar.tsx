import { useTranslation } from 'react-i18next';
import { Dimensions, StyleSheet, View, type ColorValue } from 'react-native';
import Animated from 'react-native-reanimated';
import { tavioColors } from '../../tokens';

interface ProgressBarProps {
  backgroundColor?: ColorValue;
  foregroundColor?: ColorValue;
}

export const PROGRESS_BAR_WIDTH = 160;

const sweep = {
  from: { transform: [{ translateX: -PROGRESS_BAR_WIDTH }] },
  to: { transform: [{ translateX: Dimensions.get('screen').width }] },
};
// Apart from the sweep: a browser moves things without the script thread, but rounds corners on it.
const round = { from: { borderRadius: 0 }, to: { borderRadius: 100 } };

/** A bar that crosses its track once a second: something loads, and nobody knows for how long. */
export function ProgressBar({
  backgroundColor = tavioColors.Mono700,
  foregroundColor = tavioColors.Violet300,
}: ProgressBarProps) {
  const { t } = useTranslation();
  return (
    <View role="progressbar" aria-label={t('LOADING')} style={[styles.track, { backgroundColor }]}>
      <Animated.View style={[styles.bar, { backgroundColor: foregroundColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 2, flexDirection: 'row', overflow: 'hidden' },
  bar: {
    width: PROGRESS_BAR_WIDTH,
    animationName: [sweep, round],
    animationDuration: 1000,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});
