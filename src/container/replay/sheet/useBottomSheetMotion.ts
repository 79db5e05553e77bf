import { useEffect, useEffectEvent, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { useRest } from '@/design-system/motion/useRest';
import { dropPress } from '@/design-system/overlays/sheet';
import { bandHeightOf } from '../constants';

const SLIDE = { duration: 500, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };
const DRAG_SLOP = 5;
/** Points a second: any release on the way down, but not one after a rest. */
const FLING = 1.5;

interface BottomSheetMotionOptions {
  /** How far the sheet has still to go. The video follows it. */
  translateY: SharedValue<number>;
  onClosed: () => void;
}

/** Brings the sheet up when it is first drawn. From then on it follows the finger, and leaves. */
export function useBottomSheetMotion({ translateY, onClosed }: BottomSheetMotionOptions) {
  const { height } = useSafeAreaFrame();
  const { top } = useSafeAreaInsets();
  const isLeaving = useSharedValue(false);
  const { noteMove, hasRested } = useRest();
  const [isOpen, setIsOpen] = useState(false);
  const bandHeight = bandHeightOf(height);

  const enter = () => {
    'worklet';
    translateY.set(
      withTiming(0, SLIDE, (isComplete) => {
        if (isComplete) scheduleOnRN(setIsOpen, true);
      }),
    );
  };
  const leave = () => {
    'worklet';
    if (isLeaving.get()) return;
    isLeaving.set(true);
    translateY.set(
      withTiming(height, SLIDE, (isComplete) => {
        if (isComplete) scheduleOnRN(onClosed);
      }),
    );
  };

  const onFirstDrawn = useEffectEvent(() => scheduleOnUI(enter));
  useEffect(() => onFirstDrawn(), []);

  return {
    /** Whether it has come to rest. What takes long to draw waits for that. */
    isOpen,
    close: () => scheduleOnUI(leave),
    drag: Gesture.Pan()
      .activeOffsetY([-DRAG_SLOP, DRAG_SLOP])
      .onTouchesMove(noteMove)
      .onUpdate(({ translationY }) => {
        if (!isLeaving.get() && translationY > 0) translateY.set(translationY);
      })
      .onEnd(({ translationY, velocityY }) => {
        scheduleOnRN(dropPress);
        if (isLeaving.get()) return;
        if (translationY > 0 && velocityY > FLING && !hasRested()) leave();
        else enter();
      }),
    /** Open, it begins right below the video. */
    place: { top: bandHeight, height: height - bandHeight - top },
    panelStyle: useAnimatedStyle(() => ({
      transform: [{ translateY: translateY.get() + top }],
    })),
    /** For what comes up with the sheet, but lies at the foot of the screen. */
    footStyle: useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] })),
  };
}
