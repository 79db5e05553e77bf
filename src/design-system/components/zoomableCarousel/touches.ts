/** A finger on the pager, from its top-left corner. */
export interface TouchPoint {
  id: number;
  x: number;
  y: number;
}

/** What the fingers did to the picture since the frame before. */
export interface ZoomReport {
  scaleChange: number;
  /** Where the fingers are on average. */
  focalX: number;
  focalY: number;
  /** How far they moved on average. */
  translateX: number;
  translateY: number;
}

/** Over all pairs of fingers; 1 for a finger alone. */
function meanDistance(points: readonly TouchPoint[]): number {
  'worklet';
  let sum = 0;
  let pairs = 0;
  points.forEach((one, index) => {
    points.slice(index + 1).forEach((other) => {
      sum += Math.hypot(one.x - other.x, one.y - other.y);
      pairs += 1;
    });
  });
  return pairs > 0 ? sum / pairs : 1;
}

/**
 * Compares two frames. Fingers that have just come are left out; when one has gone the frames tell
 * nothing, for the middle of the others is elsewhere.
 */
export function compareTouches(
  before: readonly TouchPoint[],
  now: readonly TouchPoint[],
): ZoomReport | undefined {
  'worklet';
  const moved = now.flatMap((touch) => {
    const old = before.find(({ id }) => id === touch.id);
    return old ? [{ ...touch, changedX: touch.x - old.x, changedY: touch.y - old.y }] : [];
  });
  if (before.length === 0 || moved.length !== before.length) return undefined;

  const mean = (value: (touch: (typeof moved)[number]) => number) =>
    moved.reduce((sum, touch) => sum + value(touch), 0) / moved.length;
  const scaleChange = meanDistance(moved) / meanDistance(before);
  return {
    // Fingers on one spot have no distance to compare.
    scaleChange: scaleChange > 0 && scaleChange < Infinity ? scaleChange : 1,
    focalX: mean(({ x }) => x),
    focalY: mean(({ y }) => y),
    translateX: mean(({ changedX }) => changedX),
    translateY: mean(({ changedY }) => changedY),
  };
}
