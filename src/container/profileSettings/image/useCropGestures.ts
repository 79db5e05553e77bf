import { Gesture } from 'react-native-gesture-handler';
import {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';
import { wheelAsSecondFinger } from '@/platform/gestures';
import { offsetWithinWindow, restingScale } from './crop';

const SPRING = { overshootClamping: true };

/** How the card lies under its round window. */
export interface Placement {
  /** How far it was dragged, also past its limits: the way back makes up for that first. */
  x: SharedValue<number>;
  y: SharedValue<number>;
  scale: SharedValue<number>;
}

export const usePlacement = (): Placement => ({
  x: useSharedValue(0),
  y: useSharedValue(0),
  scale: useSharedValue(1),
});

/** Lets fingers move and zoom the card. All of it runs on the UI thread. */
export function useCropGestures({ x, y, scale }: Placement, diameter: number) {
  const pan = Gesture.Pan()
    .averageTouches(true)
    .shouldCancelWhenOutside(true)
    .onChange(({ changeX, changeY }) => {
      x.set(x.get() + changeX);
      y.set(y.get() + changeY);
    });

  const pinch = Gesture.Pinch()
    .onUpdate((event) => scale.set(event.scale))
    .onEnd((event) => {
      x.set(0);
      y.set(0);
      scale.set(withSpring(restingScale(event.scale), SPRING));
    });

  const wheel = wheelAsSecondFinger({
    onSpread: (factor) => scale.set(restingScale(scale.get() * factor)),
  });

  const cardStyle = useAnimatedStyle(() => {
    const offset = offsetWithinWindow({ x: x.get(), y: y.get() }, scale.get(), diameter);
    return {
      transform: [{ translateX: offset.x }, { translateY: offset.y }, { scale: scale.get() }],
    };
  });

  return { gesture: Gesture.Simultaneous(pan, pinch), wheel, cardStyle };
}
