import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assets } from '@/design-system/assets';
import { heightRatioForVossel } from '@/design-system/tokens';
import { ETIQUETTE_DIMENSIONS, scaleByCameraSize } from './dimensions';

interface SleevedCardProps {
  /** The shorter side of the frame that the card lies in. */
  frameSize: number;
  /** Without one, `placeholder` fills the card's place. */
  thumbnailImage?: string;
  placeholder?: ReactNode;
  /** Told when the card's picture starts to load, and when that has ended, well or not. */
  onCardLoading?: (isLoading: boolean) => void;
  /** Told of each picture that is there. */
  onLoad?: (picture: 'card' | 'sleeve') => void;
}

const { IMAGE, SLEEVE } = ETIQUETTE_DIMENSIONS;

/** A card whose picture didn't come is asked for again: without it, no proof shot can be saved. */
const AGAIN_AFTER_MS = 3000;

/**
 * A card in its sleeve, in a frame's upper left corner. The result captures what this draws, so it uses the
 * pictures that a capture can read.
 */
export function SleevedCard({
  frameSize,
  thumbnailImage,
  placeholder,
  onCardLoading,
  onLoad,
}: SleevedCardProps) {
  const [failures, setFailures] = useState(0);
  const inPoints = (length: number) => scaleByCameraSize(length, frameSize);
  const width = inPoints(IMAGE.width);
  const height = width * heightRatioForVossel;
  const side = inPoints(SLEEVE.horizontalPaddingForImage);
  const sleeve = {
    left: -side,
    width: width + 2 * side,
    height: height + inPoints(SLEEVE.topPaddingForImage + SLEEVE.bottomPaddingForImage),
  };
  return (
    <View style={[styles.box, { width }]}>
      <View style={[styles.card, { width, height }]}>
        {thumbnailImage ? (
          <Image
            key={failures}
            source={{ uri: thumbnailImage }}
            fadeDuration={0}
            onLoadStart={() => onCardLoading?.(true)}
            onLoadEnd={() => onCardLoading?.(false)}
            onLoad={() => onLoad?.('card')}
            onError={() => setTimeout(() => setFailures((count) => count + 1), AGAIN_AFTER_MS)}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          placeholder
        )}
      </View>
      <Image
        source={assets.IMAGE_ETIQUETTESHOT_SLEEVE}
        fadeDuration={0}
        resizeMode="stretch"
        onLoad={() => onLoad?.('sleeve')}
        style={[styles.sleeve, sleeve]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingTop: SLEEVE.topPaddingForImage },
  card: { borderRadius: 8, overflow: 'hidden' },
  sleeve: { position: 'absolute', top: 0 },
});
