import type { SettingsRecord } from '../settings/contract';

/** What the page that the sandbox serves tells the app before its first line runs. */
export interface BrowserStart {
  settings?: SettingsRecord;
  /** Entries of the credential storage of the person that the page was opened as (`/?as=…`). */
  credentials?: Record<string, string>;
  /** What that person's phone holds, by its path in the documents folder: a text, or where it lies. */
  files?: Record<string, { text?: string; url?: string }>;
}

export const browserStart = (globalThis as { tavio?: BrowserStart }).tavio ?? {};
