import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { run } from '../run.mjs';

const FOLDER = 'build/android-project';
const COPIED = ['package.json', 'app.config.ts', 'fingerprint.config.js'];
const LINKED = ['node_modules', 'src', 'scripts', 'modules'];

const UPDATE_CHECK_URL = 'https://updates.example/check';
const CERTIFICATE = 'The certificate of the update key';

/** What the phone must find in the project that Expo writes, and where. */
const EXPECTED = {
  'app/build.gradle': ["applicationId 'app.tavio'"],
  'app/src/main/AndroidManifest.xml': [
    '<data android:scheme="tavio"/>',
    'android:supportsRtl="false"',
    'android:name="android.permission.INTERNET"',
    'android:name="android.permission.POST_NOTIFICATIONS"',
    'android:name="android.permission.VIBRATE"',
    'android:name="android.permission.CAMERA"',
    // The camera takes photos, and no films with sound: no library may bring the microphone in.
    'android:name="android.permission.RECORD_AUDIO" tools:node="remove"',
    'android:name="android.permission.READ_MEDIA_IMAGES" tools:node="remove"',
    'android:supportsPictureInPicture="true"',
    'android:name="com.google.android.gms.permission.AD_ID"',
    'android:resource="@drawable/notification_icon"',
    // Script bundles: only when the app asks, from the address in the settings, and only signed ones.
    'expo.modules.updates.EXPO_UPDATES_CHECK_ON_LAUNCH" android:value="NEVER"',
    `expo.modules.updates.EXPO_UPDATE_URL" android:value="${UPDATE_CHECK_URL}"`,
    `expo.modules.updates.CODE_SIGNING_CERTIFICATE" android:value="${CERTIFICATE}"`,
  ],
  'gradle.properties': ['org.gradle.jvmargs=-Xmx4096m -XX:MaxMetaspaceSize=1024m'],
  // Written by each Gradle build: the settings that the app reads at run time.
  'app.config': [`"settings":{"public":{"UPDATE_CHECK_URL":"${UPDATE_CHECK_URL}"}}`],
  'linked-modules.json': [
    'app.tavio.albumplayer.AlbumPlayerModule',
    'app.tavio.backgroundplay.BackgroundPlayModule',
  ],
};

/** Writes the Android project beside the sources, so that it changes none of them, and reads it. */
export async function checkAndroidProject() {
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER, { recursive: true });
  COPIED.forEach((name) => cpSync(name, join(FOLDER, name)));
  LINKED.forEach((name) => symlinkSync(resolve(name), join(FOLDER, name)));
  writeFileSync(join(FOLDER, 'settings.json'), JSON.stringify({ public: { UPDATE_CHECK_URL } }));
  writeFileSync(join(FOLDER, 'certificate.pem'), CERTIFICATE);

  const env = {
    CI: '1',
    TAVIO_SETTINGS: 'settings.json',
    TAVIO_UPDATE_CERTIFICATE: 'certificate.pem',
  };
  const runNode = (script, ...args) =>
    run(process.execPath, [resolve('node_modules', script), ...args], { cwd: FOLDER, env });

  const written = await runNode('expo/bin/cli', 'prebuild', '--platform', 'android', '--no-install');
  if (!written.ok) return written;
  const configured = await runNode('expo-constants/scripts/getAppConfig.js', 'android', 'android');
  if (!configured.ok) return configured;
  const linked = await runNode('.bin/expo-modules-autolinking', 'resolve', '-p', 'android', '--json');
  writeFileSync(join(FOLDER, 'android/linked-modules.json'), linked.output);

  const contentOf = (name) => {
    const file = join(FOLDER, 'android', name);
    return existsSync(file) ? readFileSync(file, 'utf8') : '';
  };
  const missing = Object.entries(EXPECTED).flatMap(([name, texts]) =>
    texts.filter((text) => !contentOf(name).includes(text)).map((text) => `${name} lacks ${text}`),
  );
  return { ok: missing.length === 0, output: missing.join('\n') };
}
