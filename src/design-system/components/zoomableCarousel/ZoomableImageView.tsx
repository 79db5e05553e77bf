import { type ImageLoadEventData, type ImageProps } from 'expo-image';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { Picture } from '../images';

export interface ZoomableImageViewProps extends ImageProps {
  /** How the picture is zoomed. */
  imageTransformStyle: StyleProp<AnimatedStyle<ViewStyle>>;
  /** Told of the picture's own width and height. */
  onImageLoaded: (event: ImageLoadEventData) => void;
}

/** A picture that fits its page whole, in a layer that takes the zoom. */
export function ZoomableImageView({
  imageTransformStyle,
  onImageLoaded,
  ...image
}: ZoomableImageViewProps) {
  return (
    <Animated.View style={[styles.layer, imageTransformStyle]}>
      <Picture {...image} contentFit="contain" onLoad={onImageLoaded} style={styles.image} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // A browser would take a picture under the mouse for one to drag away.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  image: { width: '100%', height: '100%' },
});
