/*
 * Keeps a text's place, size and angle in shared values, which touch gestures and the wheel both
 * change and one animated style reads. The caller sets the first scale.
 */
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { wheelAsSecondFinger } from '@/platform/gestures';

/** Lets fingers drag, resize and turn a text, all at once, on a canvas that is shown in another size. */
export function useDecoGestures(canvasScale: number) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** Zero until the text's width is known. */
  const scale = useSharedValue(0);
  const rotation = useSharedValue(0);
  const startScale = useSharedValue(0);
  const startRotation = useSharedValue(0);

  const drag = Gesture.Pan()
    .averageTouches(true)
    .onChange(({ changeX, changeY }) => {
      // Changes come in screen points. On a canvas shown at half size, a finger's 10 points are 20
      // of the canvas, so the text stays under the finger.
      x.set(x.get() + changeX / canvasScale);
      y.set(y.get() + changeY / canvasScale);
    });
  // The event's scale counts from the pinch's beginning, so it multiplies the scale found then. A
  // scale of zero stays zero.
  const pinch = Gesture.Pinch()
    .onStart(() => startScale.set(scale.get()))
    .onUpdate((event) => scale.set(startScale.get() * event.scale));
  const turn = Gesture.Rotation()
    .onStart(() => startRotation.set(rotation.get()))
    .onUpdate((event) => rotation.set(startRotation.get() + event.rotation));

  const wheel = wheelAsSecondFinger({
    onSpread: (factor) => scale.set(scale.get() * factor),
    onTurn: (angle) => rotation.set(rotation.get() + angle),
  });

  // Moving comes first in the list, so that the distance is neither scaled nor turned.
  const placed = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { scale: scale.get() },
      { rotate: `${rotation.get()}rad` },
    ],
  }));

  return { scale, gesture: Gesture.Simultaneous(drag, pinch, turn), wheel, placed };
}
