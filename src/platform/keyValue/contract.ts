/** Plain storage on the device: flags and lists that are no secret. */
export interface KeyValueStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** Removes everything but the entries that last. */
  clear(): Promise<void>;
}

/** In front of the keys of entries that outlive a sign-out, such as what the user is still owed. */
export const LASTING = 'lasting.';
