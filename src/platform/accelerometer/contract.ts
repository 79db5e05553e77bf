/** One reading, each axis in multiples of the acceleration of free fall. */
export interface Acceleration {
  x: number;
  y: number;
  z: number;
}

export interface Accelerometer {
  /** Returns the removal. */
  onReading(handler: (reading: Acceleration) => void, intervalMs: number): () => void;
}
