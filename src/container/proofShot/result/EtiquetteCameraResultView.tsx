/*
 * Rebuilds the proof shot from the photo and the saved placement, inside the one view that is
 * captured as an image. The photo reports its own loading, SleevedCard gets the same callback for
 * its pictures, and the caller waits for them before it allows a capture.
 */
import { useState, type Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { MainStackParamList } from '@/navigation/main/params';
import { placementStyle } from '../dimensions';
import { SleevedCard } from '../SleevedCard';
import type { ShotPicture } from './useEtiquetteResultViewModel';

interface EtiquetteCameraResultViewProps {
  /** The view that is captured. */
  viewShotRef: Ref<View>;
  shot: MainStackParamList['EtiquetteResultScreen'];
  /** Told of each picture that is there. */
  onLoad: (picture: ShotPicture) => void;
}

/** The photo with the card where the fan had laid it. */
export function EtiquetteCameraResultView({
  viewShotRef,
  shot,
  onLoad,
}: EtiquetteCameraResultViewProps) {
  const { captureResult, vosselToOverlay, transform } = shot;
  // The moves are in points of the camera's frame, so the card lies in the same spot only if this
  // frame has the same size. Missing values leave the card unmoved, unscaled and unturned.
  const { translateX = 0, translateY = 0, scale = 1, rotation = 0 } = transform;
  const [viewportSize, setViewportSize] = useState(0);

  // collapsable={false} keeps a native view for the ref to capture. Without a fade, a photo that
  // has loaded isn't captured half transparent on Android.
  return (
    <View
      ref={viewShotRef}
      collapsable={false}
      onLayout={({ nativeEvent: { layout } }) =>
        setViewportSize(Math.min(layout.width, layout.height))
      }
      style={styles.view}
    >
      <Image
        source={{ uri: captureResult }}
        fadeDuration={0}
        onLoad={() => onLoad('photo')}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.card, placementStyle({ translateX, translateY, scale, rotation })]}>
        <SleevedCard
          frameSize={viewportSize}
          thumbnailImage={vosselToOverlay.thumbnailImage}
          onLoad={onLoad}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  card: { position: 'absolute', top: 0, left: 0 },
});
