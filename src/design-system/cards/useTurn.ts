import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useRest } from '../motion/useRest';
import { afterDrag, afterTap, isFrontUp, TAP_REACH, withinOneTurn, type TurnReason } from './turn';

const TAPPED = { duration: 450, easing: Easing.bezier(0.25, 0.9, 0.75, 0.1) };
const DRAGGED = { duration: 300 };

/** Lets a finger turn a card of this width. All of it runs on the UI thread. */
export function useTurn(width: number, onFaceChanged?: (reason: TurnReason) => void) {
  /** In half turns. */
  const turned = useSharedValue(0);
  const start = useSharedValue({ turned: 0, x: 0 });
  const isDragged = useSharedValue(false);
  const { noteMove, hasRested } = useRest();
  const reason = useSharedValue<TurnReason>('turn');

  useAnimatedReaction(
    () => isFrontUp(turned.get()),
    (isFront, wasFront) => {
      if (wasFront === null || isFront === wasFront || !onFaceChanged) return;
      scheduleOnRN(onFaceChanged, reason.get());
    },
  );

  const gesture = Gesture.Pan()
    .maxPointers(1)
    // Until then a list around the card can still take the finger to scroll.
    .activeOffsetX([-TAP_REACH, TAP_REACH])
    .onBegin(({ absoluteX }) => {
      const stopped = withinOneTurn(turned.get());
      turned.set(stopped);
      start.set({ turned: stopped, x: absoluteX });
      isDragged.set(false);
      reason.set('turn');
    })
    .onTouchesMove(({ allTouches }) => {
      const { turned: from, x } = start.get();
      turned.set(from + (allTouches[0]!.absoluteX - x) / width);
      noteMove();
    })
    .onStart(() => isDragged.set(true))
    .onFinalize(({ translationX, translationY, velocityX }) => {
      const from = turned.get();
      const reach = Math.max(Math.abs(translationX), Math.abs(translationY));
      if (isDragged.get() || reach >= TAP_REACH) {
        turned.set(withTiming(afterDrag(from, hasRested() ? 0 : velocityX), DRAGGED));
        return;
      }
      reason.set('click');
      turned.set(withTiming(afterTap(from), TAPPED));
    });

  return { turned, gesture };
}
