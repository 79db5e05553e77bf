/*
 * Covers the screen with a partly transparent colour except for a circle in the centre, which gets
 * a thin outline. The layer takes no touches, so gestures reach what lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { tavioColors } from '@/design-system/tokens';

/** Dims the screen around a round window in its middle. */
export function CropMask({ diameter }: { diameter: number }) {
  const { width, height } = useScreenDimensions();
  const radius = diameter / 2;
  const screen = `M0 0H${width}V${height}H0Z`;
  const arc = `a${radius} ${radius} 0 1 0`;
  // Two half circles, since a single arc cannot end where it starts. On a screen of 400 by 800
  // with a diameter of 300, it starts at 50,400, runs 300 to the right and 300 back. The even-odd
  // rule then leaves the inside unfilled.
  const circle = `M${width / 2 - radius} ${height / 2}${arc} ${diameter} 0${arc} ${-diameter} 0Z`;
  return (
    <View style={styles.layer}>
      <Svg width={width} height={height}>
        <Path d={screen + circle} fillRule="evenodd" fill={tavioColors.Mono900} fillOpacity={0.6} />
        <Circle
          cx={width / 2}
          cy={height / 2}
          r={radius}
          fill="none"
          stroke={tavioColors.Mono600}
          strokeWidth={1}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
