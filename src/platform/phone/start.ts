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

const FILES = 'phone.files';
if (browserStart.files) sessionStorage.setItem(FILES, JSON.stringify(browserStart.files));

/**
 * The files that are still to be put on the phone. Whoever first looks for some does it, and by then the
 * page may have been loaded again.
 */
export const missingFiles = {
  read: () => JSON.parse(sessionStorage.getItem(FILES) ?? 'null') as BrowserStart['files'] | null,
  forget: () => sessionStorage.removeItem(FILES),
};
