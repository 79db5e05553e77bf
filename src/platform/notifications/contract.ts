export interface SystemNotification {
  title: string;
  body: string;
  /** What a press does besides bringing the app to the front. */
  onPress?: () => void;
}

/** Notifications that the system shows outside the app. */
export interface Notifications {
  show(notification: SystemNotification): void;
}
