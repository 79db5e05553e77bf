export interface BackgroundNotification {
  /** Names it in the phone's settings for notifications. */
  channel: { id: string; name: string };
  title: string;
  body: string;
}

/**
 * Lets the app play on behind others, where the phone would soon halt it. For as long as the app is there, a
 * notification says so and leads back to it. Returns what ends it.
 */
export type KeepPlaying = (notification: BackgroundNotification) => () => void;
