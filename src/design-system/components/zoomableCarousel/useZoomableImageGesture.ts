import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { compareTouches, type TouchPoint, type ZoomReport } from './touches';

interface ZoomHandlers {
  /** Told of each frame that moved or spread the fingers. Both run on the UI thread. */
  onChange: (report: ZoomReport) => void;
  /** Told when the last finger has gone, or another gesture has won. */
  onEnd: () => void;
}

/** Follows any number of fingers and never claims them, so a page can still be swiped. */
export function useZoomableImageGesture({ onChange, onEnd }: ZoomHandlers) {
  const before = useSharedValue<TouchPoint[]>([]);

  return Gesture.Manual()
    .onTouchesMove(({ allTouches }) => {
      const report = compareTouches(before.get(), allTouches);
      before.set(allTouches.map(({ id, x, y }) => ({ id, x, y })));
      if (report) onChange(report);
    })
    .onTouchesUp(({ allTouches, changedTouches }) => {
      const lifted = changedTouches.map(({ id }) => id);
      if (!allTouches.every(({ id }) => lifted.includes(id))) return;
      before.set([]);
      onEnd();
    })
    .onTouchesCancelled(() => {
      before.set([]);
      onEnd();
    });
}
