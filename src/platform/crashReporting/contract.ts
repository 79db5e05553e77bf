/** Nobody waits for a report, and one that can't be sent is lost. */
export interface CrashReporting {
  /** The tag names the place that recorded the error. */
  recordError(error: Error, tag?: string): void;
  setUserId(id: string): void;
  setAttribute(name: string, value: string): void;
  /** A line that goes with later reports. */
  log(line: string): void;
}
