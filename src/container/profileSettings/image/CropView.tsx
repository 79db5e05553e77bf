/*
 * Draws the front of a card under a round window twice: a copy that follows the fingers, and an
 * invisible one clipped to the window's circle, which the parent captures through cropViewRef.
 * Both take the same animated style from useCropGestures, so the capture matches what is seen.
 * Each copy reports its own load by name, and a skeleton covers the page until the parent passes
 * isLoaded back as true.
 */
import type { Ref } from 'react';
import { Image, StyleSheet, View, type ImageProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SkeletonItem, SkeletonWrapper } from '@/design-system/components/skeleton';
import { heightOfCard } from './crop';
import { CropMask } from './CropMask';
import { useCropGestures, type Placement } from './useCropGestures';

/** The card is drawn twice: once to be seen, once to be captured. */
export const CROP_PICTURES = ['seen', 'captured'] as const;
export type CropPicture = (typeof CROP_PICTURES)[number];

interface CropViewProps {
  frontImage: string;
  /** Of the round window. */
  diameter: number;
  placement: Placement;
  isLoaded: boolean;
  onLoad: (picture: CropPicture) => void;
  onError: () => void;
  /** The view that holds exactly what the window shows. */
  cropViewRef: Ref<View>;
}

/** The front of a card under a round window. */
export function CropView({
  frontImage,
  diameter,
  placement,
  isLoaded,
  onLoad,
  onError,
  cropViewRef,
}: CropViewProps) {
  const { gesture, wheel, cardStyle } = useCropGestures(placement, diameter);
  // At scale 1 the card is exactly as wide as the window, and offsetWithinWindow counts on that:
  // with a diameter of 335 it leaves 335 * 1 - 335 = 0 to move sideways, and only the extra height
  // to move up and down.
  const card = { width: diameter, height: heightOfCard(diameter) };
  // Size and cardStyle must stay the same for both copies, or the saved picture would differ from
  // the one the fan arranged. Without a fade, a loaded picture stands at full strength at once,
  // also for a capture right after.
  const picture = (name: CropPicture, resizeMode: ImageProps['resizeMode']) => (
    <Animated.View style={[card, cardStyle]}>
      <Image
        source={{ uri: frontImage }}
        resizeMode={resizeMode}
        fadeDuration={0}
        onLoad={() => onLoad(name)}
        onError={onError}
        style={card}
      />
    </Animated.View>
  );

  // Later siblings lie on top, so the mask covers card and skeleton alike. The layers above the
  // card take no touches, which lets them reach the detector's full-page layer: a drag may start
  // anywhere. The zero opacity sits on the parent of the captured view, not on that view itself.
  return (
    <>
      <GestureDetector gesture={gesture}>
        <View collapsable={false} style={styles.layer} {...wheel}>
          <View style={styles.untouched}>{picture('seen', 'contain')}</View>
        </View>
      </GestureDetector>
      {!isLoaded && (
        <View style={[styles.layer, styles.untouched]}>
          <SkeletonWrapper direction="left" containerStyle={card}>
            <SkeletonItem style={[card, styles.placeholder]} />
          </SkeletonWrapper>
        </View>
      )}
      <CropMask diameter={diameter} />
      <View aria-hidden style={[styles.layer, styles.untouched, styles.unseen]}>
        <View
          ref={cropViewRef}
          collapsable={false}
          style={[styles.window, { width: diameter, height: diameter, borderRadius: diameter / 2 }]}
        >
          {picture('captured', 'cover')}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  untouched: { pointerEvents: 'none' },
  unseen: { opacity: 0 },
  placeholder: { borderRadius: 18 },
  /** Its middle is the card's, which is higher. */
  window: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
