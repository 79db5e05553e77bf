/** Sends messages to users by what they did and who they are. Nobody waits for it. */
export interface MarketingMessaging {
  init(account: { projectId: string; userName: string; password: string }): void;
  track(name: string, properties: Record<string, unknown>): void;
  /** Nobody, when null. */
  setUserId(id: string | null): void;
  setUserProperties(properties: Record<string, unknown>): void;
}
