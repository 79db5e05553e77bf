/*
 * Darkens everything but a rounded window, using one path made of two outlines. Under the even-odd
 * rule the area inside both counts as outside, so the window stays unpainted. The layer takes no
 * touches.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/design-system/tokens';

export interface TransparentBox {
  x: number;
  y: number;
  width: number;
  height: number;
  cornerRadius: number;
}

interface QrScreenDimProps {
  transparentBox: TransparentBox;
  width: number;
  height: number;
}

/**
 * Runs clockwise from the end of the top left corner, each arc turning by one radius. With x 20, y
 * 100, width 300 and radius 16 it starts at 36, 100 and goes 268 to the right. The radius may be
 * at most half the shorter side, or the straight parts turn negative.
 */
function outlineOf({ x, y, width, height, cornerRadius: r }: TransparentBox): string {
  const corner = (right: number, down: number) => `a${r} ${r} 0 0 1 ${right * r} ${down * r}`;
  return [
    `M${x + r} ${y}h${width - 2 * r}${corner(1, 1)}`,
    `v${height - 2 * r}${corner(-1, 1)}h${2 * r - width}${corner(-1, -1)}`,
    `v${2 * r - height}${corner(1, -1)}z`,
  ].join('');
}

/** Dims the screen around a window. */
export function QrScreenDim({ transparentBox, width, height }: QrScreenDimProps) {
  // The outer outline reaches one unit past each edge, so 390 wide runs from -1 to 391 and no
  // bright line is left at the rim.
  return (
    <View style={styles.layer}>
      <Svg width={width} height={height}>
        <Path
          fill={colors.tavioDim}
          fillRule="evenodd"
          d={`M-1-1h${width + 2}v${height + 2}h${-width - 2}z${outlineOf(transparentBox)}`}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
