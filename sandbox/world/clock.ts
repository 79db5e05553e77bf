/** In milliseconds. */
export const DAY = 24 * 60 * 60 * 1000;

/** The server's time, which tests may move. */
export class Clock {
  private offset = 0;

  now(): number {
    return Date.now() + this.offset;
  }
  iso(shiftMs = 0): string {
    return new Date(this.now() + shiftMs).toISOString();
  }
  moveTo(time: number): void {
    this.offset = time - Date.now();
  }
  advance(ms: number): void {
    this.offset += ms;
  }
}
