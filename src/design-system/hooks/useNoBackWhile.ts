import { useFocusBackHandler } from './useFocusBackHandler';

/** The back key does nothing while something runs that can't be undone. */
export function useNoBackWhile(isRunning: boolean): void {
  useFocusBackHandler(() => isRunning, [isRunning]);
}
