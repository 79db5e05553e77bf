import { Image as SeenImage } from 'expo-image';
import type { ReactNode, Ref } from 'react';
import { Image, PixelRatio, StyleSheet, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { tavioColors } from '@/design-system/tokens';
import { momentSize } from '../moment';

/** Whether a picture has loaded, once that is known. */
export type PictureResult = 'loaded' | 'failed';

interface MomentCanvasProps {
  /** The view that is captured: the moment, in its full size. */
  canvasRef: Ref<View>;
  /** In which the canvas is shown. */
  width: number;
  height: number;
  imageUri: string;
  band: string;
  onImage: (result: PictureResult) => void;
  onBand: (result: PictureResult) => void;
  /** The texts, which get the canvas's measures. */
  children: (canvas: { canvasWidth: number; canvasScale: number }) => ReactNode;
}

/** The moment as it will be, under a watermark that won't be on it. */
export function MomentCanvas(props: MomentCanvasProps) {
  const { canvasRef, width, height, imageUri, band, onImage, onBand, children } = props;
  const canvas = momentSize(PixelRatio.get());
  const canvasScale = height / canvas.height;
  const place = {
    left: (width - canvas.width) / 2,
    top: (height - canvas.height) / 2,
    transform: [{ scale: canvasScale }],
  };

  return (
    <View style={[styles.frame, { width, height }]}>
      <View style={[styles.canvas, canvas, place]}>
        <View ref={canvasRef} collapsable={false} style={styles.moment}>
          <Image
            // Each crop of a screenshot has the address of the last one, by which phones keep pictures.
            source={{ uri: imageUri, cache: 'reload' }}
            fadeDuration={0}
            onLoad={() => onImage('loaded')}
            onError={() => onImage('failed')}
            style={StyleSheet.absoluteFill}
          />
          {children({ canvasWidth: canvas.width, canvasScale })}
          <View style={styles.print}>
            <Image
              source={{ uri: band }}
              fadeDuration={0}
              onLoad={() => onBand('loaded')}
              onError={() => onBand('failed')}
              style={StyleSheet.absoluteFill}
            />
          </View>
        </View>
        <View style={styles.print}>
          <SeenImage
            source={assets.IMAGE_WATERMARK}
            accessibilityLabel=""
            style={StyleSheet.absoluteFill}
          />
        </View>
      </View>
      <View style={[styles.print, styles.border]} />
    </View>
  );
}

const CORNER = 18;

const styles = StyleSheet.create({
  frame: { borderRadius: CORNER, overflow: 'hidden' },
  canvas: { position: 'absolute' },
  moment: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  print: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  border: { borderWidth: 1, borderColor: tavioColors.Mono600, borderRadius: CORNER },
});
