export interface SecondFinger {
  /** By what factor the distance of the fingers grows. */
  onSpread(factor: number): void;
  /** By how many radians they turn clockwise. */
  onTurn?(angle: number): void;
}
