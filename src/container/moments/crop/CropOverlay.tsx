/*
 * Draws one path over the whole area with a rounded hole in it, then an outline around the hole.
 * Once the screenshot has loaded, the band and the watermark are laid over the same frame.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { assets } from '@/design-system/assets';
import { heightRatioForVossel, tavioColors } from '@/design-system/tokens';

/**
 * Shared by the hole, the outline and the prints, whose corners have to coincide.
 */
const CORNER = 16;

interface CropOverlayProps {
  maxScreenWidth: number;
  windowHeight: number;
  cropWidth: number;
  isImageLoading: boolean;
  /** The member's band. */
  band: string;
}

/** Dims all around a card-shaped frame, and shows what the card will have on it. */
export function CropOverlay({
  maxScreenWidth,
  windowHeight,
  cropWidth,
  isImageLoading,
  band,
}: CropOverlayProps) {
  const height = cropWidth * heightRatioForVossel;
  // Centred both ways: an area 400 wide and a frame of 280 give a `left` of 60.
  const frame = {
    left: (maxScreenWidth - cropWidth) / 2,
    top: (windowHeight - height) / 2,
    width: cropWidth,
    height,
  };
  // A clockwise quarter circle, relative to where the path stands; `x` and `y` are 1 or -1 and
  // give its direction.
  const corner = (x: number, y: number) => `a${CORNER} ${CORNER} 0 0 1 ${x * CORNER} ${y * CORNER}`;
  // Runs clockwise from just right of the top left corner. A width of 280 leaves 248 of straight
  // edge: 280 less two corners of 16. The outer rectangle and this shape are one path, so the
  // even-odd rule leaves the inside unfilled.
  const hole = [
    `M${frame.left + CORNER} ${frame.top}h${cropWidth - 2 * CORNER}${corner(1, 1)}`,
    `v${height - 2 * CORNER}${corner(-1, 1)}`,
    `h${2 * CORNER - cropWidth}${corner(-1, -1)}`,
    `v${2 * CORNER - height}${corner(1, -1)}Z`,
  ].join('');

  return (
    <View style={styles.layer}>
      <Svg width={maxScreenWidth} height={windowHeight}>
        <Path
          d={`M0 0H${maxScreenWidth}V${windowHeight}H0Z${hole}`}
          fillRule="evenodd"
          fill={tavioColors.Mono900}
          fillOpacity={0.6}
        />
        <Rect
          x={frame.left}
          y={frame.top}
          width={cropWidth}
          height={height}
          rx={CORNER}
          fill="none"
          stroke={tavioColors.Mono600}
          strokeWidth={1}
        />
      </Svg>
      {!isImageLoading &&
        [band, assets.IMAGE_WATERMARK].map((source, index) => (
          <Image key={index} source={source} accessibilityLabel="" style={[styles.print, frame]} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  print: { position: 'absolute', borderRadius: CORNER },
});
