/*
 * Keeps which camera is used and animates the frame while it changes. A turn switches the camera
 * at once, then runs progress from 0 to 180, and isFlipping stays true until that ends.
 */
import { useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { CameraFacing } from '@/platform/camera/contract';

const HALF_TURN = 180;
const DURATION = 500;

export type CameraFlip = ReturnType<typeof useCameraFlip>;

/** Turns to the phone's other camera, while the frame swings out to its edge and back. */
export function useCameraFlip() {
  const [facing, setFacing] = useState<CameraFacing>('back');
  const [isFlipping, setIsFlipping] = useState(false);
  const progress = useSharedValue(0);

  const flipStyle = useAnimatedStyle(() => {
    // Folds the progress at 90: both 45 and 135 give 45 degrees, so the frame never shows its
    // back.
    const angle = Math.min(progress.get(), HALF_TURN - progress.get());
    return { transform: [{ perspective: 1000 }, { rotateY: `${angle}deg` }] };
  });

  const turn = () => {
    setFacing(facing === 'back' ? 'front' : 'back');
    setIsFlipping(true);
    progress.set(
      withTiming(HALF_TURN, { duration: DURATION }, (isFinished) => {
        // An interrupted animation leaves isFlipping alone, as a newer turn may still be running.
        if (!isFinished) return;
        // 0 and 180 both give an angle of 0, so the reset can't be seen. Without it the next turn
        // would run from 180 to 180.
        progress.set(0);
        scheduleOnRN(setIsFlipping, false);
      }),
    );
  };

  return { facing, isFlipping, flipStyle, turn };
}
