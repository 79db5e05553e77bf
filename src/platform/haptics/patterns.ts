import { vibrate, type HapticKind } from './vibrate';

export interface VibrationStep {
  type: HapticKind;
  /** Milliseconds from this pulse to the next. */
  delay: number;
}

export interface VibrationPattern {
  /** Stops the pattern for good. */
  abort(): void;
}

const GAP_BETWEEN_PASSES = 100;

/**
 * Plays the steps so many times in a row, -1 for without end. The first pulse has been played when
 * this returns. A pattern without end goes on until it is aborted, whatever happens to its view.
 */
export function vibrateCustomPattern(
  steps: readonly VibrationStep[],
  repeatCount = 1,
): VibrationPattern {
  const total = steps.length * (repeatCount === -1 ? Number.MAX_SAFE_INTEGER : repeatCount);
  let timer: ReturnType<typeof setTimeout> | undefined;

  const playFrom = (index: number) => {
    const step = steps[index % steps.length];
    if (index >= total || !step) return;
    vibrate(step.type);
    timer = setTimeout(() => playFrom(index + 1), step.delay);
  };
  playFrom(0);
  return { abort: () => clearTimeout(timer) };
}

/** Plays the steps over and over until the user does something, which its owner reports here. */
export function vibrateCustomPatternUntilInteraction(
  steps: readonly VibrationStep[],
  onInteraction?: () => void,
) {
  const last = steps.length - 1;
  const pass = steps.map((step, index) =>
    index === last ? { ...step, delay: GAP_BETWEEN_PASSES } : step,
  );
  const pattern = vibrateCustomPattern(pass, -1);
  return {
    ...pattern,
    handleUserInteraction: () => {
      pattern.abort();
      onInteraction?.();
    },
  };
}
