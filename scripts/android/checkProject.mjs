import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { run } from '../run.mjs';

const FOLDER = 'build/android-project';
const COPIED = ['package.json', 'app.config.ts'];
const LINKED = ['node_modules', 'src', 'scripts', 'modules'];

/** What the phone must find in the project that Expo writes, and where. */
const EXPECTED = {
  'app/build.gradle': ["applicationId 'app.tavio'"],
  'app/src/main/AndroidManifest.xml': [
    '<data android:scheme="tavio"/>',
    'android:name="android.permission.INTERNET"',
    'android:name="android.permission.POST_NOTIFICATIONS"',
    'android:name="android.permission.VIBRATE"',
    'android:name="com.google.android.gms.permission.AD_ID"',
  ],
};

/** Writes the Android project beside the sources, so that it changes none of them, and reads it. */
export async function checkAndroidProject() {
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER, { recursive: true });
  COPIED.forEach((name) => cpSync(name, join(FOLDER, name)));
  LINKED.forEach((name) => symlinkSync(resolve(name), join(FOLDER, name)));

  const written = await run(
    process.execPath,
    [resolve('node_modules/expo/bin/cli'), 'prebuild', '--platform', 'android', '--no-install'],
    { cwd: FOLDER, env: { CI: '1' } },
  );
  if (!written.ok) return written;

  const missing = Object.entries(EXPECTED).flatMap(([name, texts]) => {
    const file = join(FOLDER, 'android', name);
    const content = existsSync(file) ? readFileSync(file, 'utf8') : '';
    return texts.filter((text) => !content.includes(text)).map((text) => `${name} lacks ${text}`);
  });
  return { ok: missing.length === 0, output: missing.join('\n') };
}
