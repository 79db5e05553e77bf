/**
 * Replaces the app's script bundle between store releases. Nothing is installed whose signature does
 * not verify against the key that the build carries.
 */
export interface Updater {
  /** Asks whether a newer bundle fits the installed build. */
  check(): Promise<AvailableUpdate | null>;
  /** From 0 to 1, while a bundle downloads. */
  useProgress(): number;
  /** Starts the app anew on the installed bundle. */
  reload(): Promise<void>;
  /** What runs now, for whoever helps a user. A part that nobody knows is missing. */
  running(): RunningBundle;
}

export interface RunningBundle {
  bundleId?: string | null;
  /** The oldest bundle that the server still takes. */
  minBundleId?: string;
  channel?: string | null;
  /** Of the native build. */
  fingerprint?: string | null;
}

export interface AvailableUpdate {
  /** True when the new bundle is installed and runs after a reload. */
  downloadAndInstall(): Promise<boolean>;
}
