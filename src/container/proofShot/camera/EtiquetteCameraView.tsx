/*
 * Lays the camera's picture and the card in one frame, each under a gesture detector of its own:
 * fingers on the picture zoom the camera, fingers on the card move the card. The frame's layout is
 * reported through onCameraLayout, which yields the card's first place and its frameSize. The
 * placement is a shared value that the gestures write and the animated style reads, so moving the
 * card needs no render.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { usePinchZoom } from '@/design-system/hooks/usePinchZoom';
import { tavioColors } from '@/design-system/tokens';
import type { VosselCollection } from '@/domain/cards';
import { CameraPreview } from '@/platform/camera';
import type { Camera } from '@/platform/camera/contract';
import { placementStyle } from '../dimensions';
import { SleevedCard } from '../SleevedCard';
import { EtiquettePlaceholderImage } from './EtiquettePlaceholderImage';
import type { CameraFlip } from './useCameraFlip';
import { useCardGestures } from './useCardGestures';
import type { CardPlacement } from './useCardPlacement';

interface EtiquetteCameraViewProps {
  camera: Ref<Camera>;
  isCameraAllowed: boolean;
  flip: CameraFlip;
  card: CardPlacement;
  /**
   * Without a card the thumbnail and the label stay undefined, and SleevedCard has the placeholder
   * to show.
   */
  vosselToOverlay?: VosselCollection | null;
  onVosselSelectPress: () => void;
  onCardLoading: (isLoading: boolean) => void;
}

/** What the camera sees, with the card that lies over it. */
export function EtiquetteCameraView({
  camera,
  isCameraAllowed,
  flip: { facing, isFlipping, flipStyle },
  card: { placement, frameSize, onCameraLayout },
  vosselToOverlay,
  onVosselSelectPress,
  onCardLoading,
}: EtiquetteCameraViewProps) {
  // The preview is mounted only while this page is in front and the camera is allowed. Otherwise
  // the camera ref has nothing to take a photo with.
  const isInFront = useIsInFront();
  const pinch = usePinchZoom();
  const fingers = useCardGestures(placement, onVosselSelectPress);
  const cardStyle = useAnimatedStyle(() => placementStyle(placement.get()));

  // The card comes after the preview and the cover, so it stays visible above both during a flip.
  // flipStyle sits on the outer frame, which makes the card swing along with the picture.
  return (
    <Animated.View onLayout={onCameraLayout} style={[styles.frame, flipStyle]}>
      <GestureDetector gesture={pinch.gesture}>
        <View {...pinch.wheel} collapsable={false} style={StyleSheet.absoluteFill}>
          {isCameraAllowed && isInFront && (
            <CameraPreview ref={camera} facing={facing} zoom={pinch.zoom} />
          )}
          {/* A phone's camera picture doesn't turn with its frame. */}
          {isFlipping && <View style={styles.cover} />}
        </View>
      </GestureDetector>
      <GestureDetector gesture={fingers.gesture}>
        <Animated.View
          {...fingers.wheel}
          role="button"
          aria-label={
            vosselToOverlay
              ? `${vosselToOverlay.member} ${vosselToOverlay.collectionNo}`
              : undefined
          }
          style={[styles.card, cardStyle]}
        >
          <SleevedCard
            frameSize={frameSize}
            thumbnailImage={vosselToOverlay?.thumbnailImage}
            placeholder={<EtiquettePlaceholderImage />}
            onCardLoading={onCardLoading}
          />
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: tavioColors.Mono900 },
  card: { position: 'absolute', top: 0, left: 0 },
});
