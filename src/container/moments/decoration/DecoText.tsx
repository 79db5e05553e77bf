import { StyleSheet, Text, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { tavioTypography } from '@/design-system/tokens';
import { MOMENT_PIXELS } from '../moment';
import { useDecoGestures } from './useDecoGestures';

const INITIAL_SCALE = 1.7;
/** As on a phone with two pixels to a point. On a desktop screen the canvas is larger, and the text with it. */
const WIDEST_PHONE_CANVAS = MOMENT_PIXELS.width / 2;
/** What the band leaves of the card's width, on both sides of its middle. */
const FREE_WIDTH = 0.75;
const LINE_HEIGHT = 22;
/** Fingers may also land beside the text. */
const TOUCH_MARGIN = 30;
/** The text turns and grows about a point that lies half its height above it. */
const ANCHOR = TOUCH_MARGIN - LINE_HEIGHT / 2;

interface DecoTextProps {
  text: string;
  color: string;
  canvasWidth: number;
  /** In which the canvas is shown. */
  canvasScale: number;
}

/** A text on the card that fingers move, resize and turn. It begins in the middle. */
export function DecoText({ text, color, canvasWidth, canvasScale }: DecoTextProps) {
  const { scale, gesture, wheel, placed } = useDecoGestures(canvasScale);

  const fit = (width: number) => {
    if (scale.get() !== 0 || width === 0) return;
    const initial = INITIAL_SCALE * Math.max(1, canvasWidth / WIDEST_PHONE_CANVAS);
    scale.set(Math.min(initial, (FREE_WIDTH * canvasWidth) / width));
  };

  return (
    // Wider than the card: a long text keeps to its one line.
    <View style={[styles.line, { left: -canvasWidth, right: -canvasWidth }]}>
      <GestureDetector gesture={gesture}>
        <Animated.View {...wheel} collapsable={false} style={[styles.touchArea, placed]}>
          <Text
            allowFontScaling={false}
            numberOfLines={1}
            onLayout={({ nativeEvent }) => fit(nativeEvent.layout.width)}
            style={[styles.text, { color }]}
          >
            {text}
          </Text>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: '50%',
    marginTop: -ANCHOR,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  touchArea: { padding: TOUCH_MARGIN, transformOrigin: `50% ${ANCHOR}px` },
  text: {
    fontFamily: tavioTypography.TitleSB18.fontFamily,
    fontSize: 18,
    lineHeight: LINE_HEIGHT,
    textAlign: 'center',
    userSelect: 'none',
  },
});
