import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Chromium without its windows takes half as long for a page. */
export const HEADLESS = 'chromium-headless-shell';
const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', HEADLESS];

/** The Chromium in CHROMIUM_PATH or the first of these on the PATH, or nothing. */
export function findChromium(names = NAMES) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const candidates = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [process.env.CHROMIUM_PATH, ...candidates].find((file) => {
    try {
      accessSync(file ?? '', constants.X_OK);
      return Boolean(file);
    } catch {
      return false;
    }
  });
}

export function chromiumPath(names = NAMES) {
  const found = findChromium(names);
  if (found) return found;
  throw new Error('No Chromium found: install one, or name it in CHROMIUM_PATH.');
}

/** For tests, of which many run side by side. */
export const quickChromiumPath = () => chromiumPath([HEADLESS, ...NAMES]);
