/*
 * Turns drags, pinches and wheel steps into one placement, which passes through keepCovering on
 * every change, so no gesture can uncover the frame. Pan and pinch run together and share the
 * start value, each refreshing just its own part of it.
 */
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { wheelAsSecondFinger } from '@/platform/gestures';
import { keepCovering, UNTOUCHED, type Box, type Placement } from './cropGeometry';

/** Lets fingers move and enlarge a screenshot under a frame of this width, which it always covers. */
export function useLiveScreenshotImageGesture(cropWidth: number, box: Box) {
  const placement = useSharedValue<Placement>(UNTOUCHED);
  /** What each gesture found when it began. */
  const start = useSharedValue<Placement>(UNTOUCHED);

  // Keeps the scale in start, which a running pinch may still need.
  const pan = Gesture.Pan()
    .averageTouches(true)
    .onStart(() => start.set({ ...placement.get(), scale: start.get().scale }))
    .onUpdate(({ translationX, translationY }) => {
      // Finger points become frame widths: 30 points on a frame of 300 move the picture by 0.1.
      const translateX = start.get().translateX + translationX / cropWidth;
      const translateY = start.get().translateY + translationY / cropWidth;
      placement.set(keepCovering({ ...placement.get(), translateX, translateY }, box));
    });

  const pinch = Gesture.Pinch()
    .onStart(() => start.set({ ...start.get(), scale: placement.get().scale }))
    .onUpdate(({ scale }) =>
      placement.set(keepCovering({ ...placement.get(), scale: start.get().scale * scale }, box)),
    );

  const wheel = wheelAsSecondFinger({
    onSpread: (factor) => {
      // A wheel has no beginning to measure from, so each step multiplies the present scale.
      const { scale, ...place } = placement.get();
      placement.set(keepCovering({ ...place, scale: scale * factor }, box));
    },
  });

  return { placement, gesture: Gesture.Simultaneous(pan, pinch), wheel };
}
