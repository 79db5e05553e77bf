/**
 * The build settings: addresses, ids and keys of this build's flavour. They are read at run time, by
 * name, so that one script bundle serves every flavour.
 */
export interface BuildSettings {
  /** The setting's text, or an empty text when the build does not hold it. */
  get(name: string): string;
  /** Settings that are kept apart from the public ones, such as the encryption key. */
  getProtected(name: string): string;
}

export interface SettingsRecord {
  public?: Record<string, string>;
  protected?: Record<string, string>;
}

export function settingsFrom(record: SettingsRecord | undefined): BuildSettings {
  return {
    get: (name) => record?.public?.[name] ?? '',
    getProtected: (name) => record?.protected?.[name] ?? '',
  };
}
