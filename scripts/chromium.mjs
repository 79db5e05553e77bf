import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The Chromium in CHROMIUM_PATH or on the PATH, or nothing. */
export function findChromium() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const candidates = folders.flatMap((folder) => NAMES.map((name) => join(folder, name)));
  return [process.env.CHROMIUM_PATH, ...candidates].find((file) => {
    try {
      accessSync(file ?? '', constants.X_OK);
      return Boolean(file);
    } catch {
      return false;
    }
  });
}

export function chromiumPath() {
  const found = findChromium();
  if (found) return found;
  throw new Error('No Chromium found: install one, or name it in CHROMIUM_PATH.');
}
