export interface RemoteMessage {
  notification?: { title?: string | null; body?: string | null } | null;
  data?: Record<string, unknown>;
}
type MessageListener = (message: RemoteMessage) => void;

/** Messages that reach this device through the phone's own cloud messaging. */
export interface CloudPush {
  getToken(): Promise<string>;
  deleteToken(): Promise<void>;
  /** Called with each token that takes the place of the one before. Returns the removal. */
  onTokenRefresh(listener: (token: string) => void): () => void;
  /** Messages that arrive while the app is in the foreground. Returns the removal. */
  onMessage(listener: MessageListener): () => void;
  /** Messages that arrive while the app still runs in the background. */
  setBackgroundMessageHandler(handler: MessageListener): void;
  /** Messages whose notification is pressed while the app runs in the background. Returns the removal. */
  onNotificationOpened(listener: MessageListener): () => void;
  /** The message whose notification launched the app. It is given once. */
  getInitialNotification(): Promise<RemoteMessage | null>;
  isDeviceRegisteredForRemoteMessages(): boolean;
  registerDeviceForRemoteMessages(): Promise<void>;
  /** The relay token that another platform needs beside the own one. */
  getAPNSToken(): Promise<string | null>;
  setAPNSToken(token: string): Promise<void>;
}
