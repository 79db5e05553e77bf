export interface AudienceMessage {
  launchURL?: string;
  title: string;
  body: string;
}

/** Sends messages to audiences, which it picks by the tags of their members. */
export interface PushAudience {
  /** Log levels reach from 0, nothing, to 6, everything. */
  init(options: { appId: string; logLevel: number; alertLevel: number }): Promise<void>;
  /** Who uses this device. The answer's shape is the service's own. */
  setExternalId(id: string): Promise<{ push?: { success?: boolean } }>;
  removeExternalId(): Promise<void>;
  addTag(key: string, value: string): Promise<void>;
  /**
   * Asks about each message that arrives while the app is in the foreground. True means that the app
   * has shown it; else the service does. Returns the removal.
   */
  onForegroundMessage(handler: (message: AudienceMessage) => boolean): () => void;
}
