import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { getInitialTransform, type Placement } from '../dimensions';

const NO_FRAME = { width: 0, height: 0 };
const NOWHERE: Placement = { translateX: 0, translateY: 0, scale: 1, rotation: 0 };

export type CardPlacement = ReturnType<typeof useCardPlacement>;

/** Where the card lies in the camera's frame. Each new shape of the frame puts it back to its first place. */
export function useCardPlacement() {
  const [frame, setFrame] = useState(NO_FRAME);
  const placement = useSharedValue(NOWHERE);

  return {
    placement,
    /** The frame's shorter side. */
    frameSize: Math.min(frame.width, frame.height),
    onCameraLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { width, height } = nativeEvent.layout;
      // A page below another one may be measured as empty, and again when it comes back.
      const isNew = width > 0 && (width !== frame.width || height !== frame.height);
      if (!isNew) return;
      setFrame({ width, height });
      placement.set(getInitialTransform({ width, height }));
    },
    /** What the fan has done to the card since. */
    describeChanges: ({ translateX, translateY, scale, rotation }: Placement) => {
      const first = getInitialTransform(frame);
      return {
        vossel_rotate: rotation !== first.rotation,
        vossel_zoom: scale !== first.scale,
        vossel_drag: translateX !== first.translateX || translateY !== first.translateY,
      };
    },
  };
}
