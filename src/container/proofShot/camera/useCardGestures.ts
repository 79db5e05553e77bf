/*
 * Builds the gestures that write a card's placement, plus a wheel handler for resizing and turning
 * without a second finger. Each finger gesture notes its own starting values in the shared start
 * and applies its movement to them, while the wheel works on the present values.
 */
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { wheelAsSecondFinger } from '@/platform/gestures';
import type { Placement } from '../dimensions';

/** A finger that moves further drags the card and doesn't press it. */
const TAP_SLOP = 8;

/** Lets fingers drag, resize and turn a card, all at once. It stays where they leave it. */
export function useCardGestures(placement: SharedValue<Placement>, onTap: () => void) {
  /** What each gesture found when it began. */
  const start = useSharedValue(placement.get());

  const drag = Gesture.Pan()
    .averageTouches(true)
    .onStart(() => {
      const { translateX, translateY } = placement.get();
      // Replaces only the drag's own fields, so that a pinch or turn already under way keeps its
      // starting values.
      start.set({ ...start.get(), translateX, translateY });
    })
    .onUpdate(({ translationX, translationY }) => {
      const { translateX, translateY } = start.get();
      // Spreads the present placement, not the start, or a drag would undo what a simultaneous
      // pinch or turn has just done.
      placement.set({
        ...placement.get(),
        translateX: translateX + translationX,
        translateY: translateY + translationY,
      });
    });

  // The gesture's scale counts from its beginning: a card at 1.5 pinched by 2 ends at 3.
  const pinch = Gesture.Pinch()
    .onStart(() => start.set({ ...start.get(), scale: placement.get().scale }))
    .onUpdate(({ scale }) =>
      placement.set({ ...placement.get(), scale: start.get().scale * scale }),
    );

  const turn = Gesture.Rotation()
    .onStart(() => start.set({ ...start.get(), rotation: placement.get().rotation }))
    .onUpdate(({ rotation }) =>
      placement.set({ ...placement.get(), rotation: start.get().rotation + rotation }),
    );

  const tap = Gesture.Tap()
    .maxDistance(TAP_SLOP)
    .onEnd((_, isCompleted) => {
      if (isCompleted) scheduleOnRN(onTap);
    });

  const wheel = wheelAsSecondFinger({
    onSpread: (factor) => {
      // Factors come in steps and multiply up: 1.5 with a factor of 1.1 gives 1.65.
      const { scale, ...rest } = placement.get();
      placement.set({ ...rest, scale: scale * factor });
    },
    onTurn: (angle) => {
      const { rotation, ...rest } = placement.get();
      placement.set({ ...rest, rotation: rotation + angle });
    },
  });

  return { gesture: Gesture.Simultaneous(drag, pinch, turn, tap), wheel };
}
