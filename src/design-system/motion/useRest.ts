import { useSharedValue } from 'react-native-reanimated';

/** A finger that has lain still for so long has no speed. */
const REST_MS = 100;

function now(): number {
  'worklet';
  return Date.now();
}

/**
 * Whether a finger lay still before it let go. Browsers tell the speed that it came with, however long it
 * has rested since. Both functions run on the UI thread.
 */
export function useRest() {
  const movedAt = useSharedValue(0);
  return {
    /** To be called whenever a touch has moved. */
    noteMove: () => {
      'worklet';
      movedAt.set(now());
    },
    hasRested: () => {
      'worklet';
      return now() - movedAt.get() > REST_MS;
    },
  };
}
