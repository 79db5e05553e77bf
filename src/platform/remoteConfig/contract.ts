/** One value in the reading that its user needs; null when the service holds no such key. */
export interface RemoteConfigValue {
  asString(): string | null;
  asBoolean(): boolean | null;
  asNumber(): number | null;
}

export interface RemoteConfigSettings {
  /** Fetched values that are younger are used without asking the service again. */
  minimumFetchIntervalMillis: number;
}

export interface RemoteConfigUpdate {
  updatedKeys: string[];
}

/** Switches that the makers change without a new version of the app. */
export interface RemoteConfig {
  /** Asks the service unless the fetched values are younger than this. Reads don't change yet. */
  fetch(maxAgeSeconds: number): Promise<void>;
  /** Fetches as the settings allow; from then on reads give the fetched values. */
  fetchAndActivate(): Promise<void>;
  getValue(key: string): RemoteConfigValue;
  /** The next `fetchAndActivate` brings what the update announces. Returns the removal. */
  onConfigUpdated(listener: (update: RemoteConfigUpdate, error?: Error) => void): () => void;
  setConfigSettings(settings: Partial<RemoteConfigSettings>): void;
}
