import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { useRest } from '../../motion/useRest';
import { dropPress } from './dropPress';

const SLIDE = { duration: 300 };
/** Points a second. A sheet that is let go faster than this on its way down leaves. */
const FLING = 1500;

/** Why a sheet has left: the user put it away, or finished with its main button. */
type Exit = 'closed' | 'done';

/**
 * How a sheet comes from below the screen, follows the finger and leaves. All of it runs on the UI
 * thread; `onOut` is called when the sheet is out of sight.
 */
export function useSheetMotion(onOut: (exit: Exit) => void) {
  const { height } = useWindowDimensions();
  const position = useSharedValue(height);
  const isLeaving = useSharedValue(false);
  const touchStart = useSharedValue(0);
  const { noteMove, hasRested } = useRest();
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: position.get() }] }));
  const dimStyle = useAnimatedStyle(() => ({ opacity: 1 - position.get() / height }));

  // The sheet's owner may have drawn it anew since it began to leave.
  const latestOnOut = useRef(onOut);
  useEffect(() => {
    latestOnOut.current = onOut;
  });
  const out = (exit: Exit) => latestOnOut.current(exit);

  const enter = () => {
    'worklet';
    isLeaving.set(false);
    position.set(withTiming(0, SLIDE));
  };
  const leave = (exit: Exit) => {
    'worklet';
    if (isLeaving.get()) return;
    isLeaving.set(true);
    position.set(
      withTiming(height, SLIDE, (isComplete) => {
        if (!isComplete) return;
        isLeaving.set(false);
        scheduleOnRN(out, exit);
      }),
    );
  };

  return {
    style,
    /** Of the ground under the sheet, which clears as the sheet leaves. */
    dimStyle,
    /** Its buttons do nothing from the moment it leaves. */
    mayAct: () => !isLeaving.get(),
    slideIn: () => scheduleOnUI(enter),
    /** Does nothing while the sheet is already leaving. */
    slideOut: (exit: Exit) => scheduleOnUI(leave, exit),
    /**
     * Starts once the finger has moved so many points up or down; before that the touch is a tap. A sheet
     * that may not leave always slides back.
     */
    drag: (slop: number, mayLeave = true) =>
      Gesture.Pan()
        .activeOffsetY([-slop, slop])
        .onBegin(({ absoluteY }) => touchStart.set(absoluteY))
        .onTouchesMove(noteMove)
        .onUpdate(({ absoluteY }) => {
          if (!isLeaving.get()) position.set(Math.max(absoluteY - touchStart.get(), 0));
        })
        .onEnd(({ velocityY }) => {
          scheduleOnRN(dropPress);
          if (isLeaving.get()) return;
          const isFlung = velocityY > FLING && !hasRested();
          if (mayLeave && position.get() > 0 && isFlung) leave('closed');
          else enter();
        }),
  };
}

export type SheetMotion = ReturnType<typeof useSheetMotion>;
