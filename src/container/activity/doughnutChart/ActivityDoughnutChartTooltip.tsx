import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { getCoordinate, percentText, type ParsedChartItem } from './chartItems';

interface ActivityDoughnutChartTooltipProps {
  selectedChartItem: ParsedChartItem;
  /** Of the chart that it is laid over. */
  outerRadius: number;
  /** How far it may stand out on the chart's right. A longer one moves to the left. */
  roomBeside?: number;
  /** Called when it has faded out by itself. */
  onClose: () => void;
}

const SHOWN_MS = 2000;
// On phones that reduce motion the delay would be left out as well, and nobody could read it.
const FADE = { duration: 100, reduceMotion: ReduceMotion.Never };
/** From its corner to the wedge that it names. */
const OFFSET = { x: 16, y: 14 };

/** Names a wedge and its share for a moment. */
export function ActivityDoughnutChartTooltip({
  selectedChartItem: { name, percentage, startAngle, endAngle },
  outerRadius,
  roomBeside = 24,
  onClose,
}: ActivityDoughnutChartTooltipProps) {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const show = useEffectEvent(() => {
    const fadeOut = withTiming(0, FADE, (isComplete) => {
      // Another item has begun anew otherwise.
      if (isComplete) scheduleOnRN(onClose);
    });
    opacity.set(0);
    opacity.set(
      withSequence(
        ReduceMotion.Never,
        withTiming(1, FADE),
        withDelay(SHOWN_MS, fadeOut, ReduceMotion.Never),
      ),
    );
  });
  useEffect(() => show(), [name]);

  const anchor = getCoordinate((startAngle + endAngle) / 2, outerRadius);
  return (
    <View style={[styles.line, { top: outerRadius + anchor.y - OFFSET.y, right: -roomBeside }]}>
      <View style={[styles.space, { width: outerRadius + anchor.x }]} />
      <Animated.View role="tooltip" style={[styles.box, style]}>
        <Text numberOfLines={1} style={styles.text}>
          {name}
        </Text>
        <Text style={styles.text}>{percentText(percentage)}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: -OFFSET.x, flexDirection: 'row', pointerEvents: 'none' },
  /** Gives way to a box that would stand out too far. */
  space: { flexShrink: 1 },
  box: {
    flexShrink: 0,
    maxWidth: '100%',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: tavioColors.Mono700,
    backgroundColor: tavioColors.Mono600,
  },
  text: tavioTypography.CaptionM10,
});
