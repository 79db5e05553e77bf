import type { SettingsRecord } from '../settings/contract';

/** What the page that the sandbox serves tells the app before its first line runs. */
export interface BrowserStart {
  settings?: SettingsRecord;
  /** Entries of the credential storage of the person that the page was opened as (`/?as=…`). */
  credentials?: Record<string, string>;
}

export const browserStart = (globalThis as { tavio?: BrowserStart }).tavio ?? {};
