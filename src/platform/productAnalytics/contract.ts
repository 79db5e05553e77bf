/** What goes with an event. */
export type EventProperties = Record<string, unknown>;

/** What users do, told under one id for each of them. Nobody waits for it. */
export interface ProductAnalytics {
  init(options: { token: string; automaticEvents: boolean }): void;
  /** Says on the console when events could not be sent. */
  setLoggingEnabled(enabled: boolean): void;
  track(name: string, properties: EventProperties): void;
  identify(id: string): void;
  setUserProperty(name: string, value: unknown): void;
  /** The events that follow belong to somebody unknown. */
  reset(): void;
  /** The user's id once identified, until then one of the service's own making. */
  getDistinctId(): Promise<string>;
}
