import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { wheelAsSecondFinger } from '@/platform/gestures';

/** What the zoom gains when the fingers' distance doubles. */
const SENSITIVITY = 0.35;
/** Fingers that rest still tremble. */
const DEADZONE = 0.002;

/** The zoom after a pinch that began at `start` and has spread the fingers by a factor. */
export function zoomAfterPinch(current: number, start: number, factor: number): number {
  const delta = Math.log2(factor || 1) * SENSITIVITY;
  return Math.abs(delta) < DEADZONE ? current : Math.min(Math.max(start + delta, 0), 1);
}

/** The camera's zoom from 0 to 1, and the gesture that changes it. */
export function usePinchZoom() {
  const [zoom, setZoom] = useState(0);
  const start = useSharedValue(0);

  const gesture = Gesture.Pinch()
    .runOnJS(true)
    .onStart(() => start.set(zoom))
    .onUpdate(({ scale }) => setZoom((current) => zoomAfterPinch(current, start.get(), scale)));

  const wheel = wheelAsSecondFinger({
    onSpread: (factor) => setZoom((current) => zoomAfterPinch(current, current, factor)),
  });

  return { zoom, gesture, wheel };
}
