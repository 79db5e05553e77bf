import { Gesture } from 'react-native-gesture-handler';

/** A finger that travels further than this doesn't tap. */
const REACH = 10;

/** Two taps in a row; the handler runs on the UI thread. */
export function useDoubleTabGesture({ onDoubleTap }: { onDoubleTap: () => void }) {
  return Gesture.Tap()
    .numberOfTaps(2)
    .minPointers(1)
    .maxDeltaX(REACH)
    .maxDeltaY(REACH)
    .onEnd((_event, isTapped) => {
      if (isTapped) onDoubleTap();
    });
}
