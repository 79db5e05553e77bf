import { readFileSync } from 'node:fs';
import { relative } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import androidFonts from './src/design-system/fonts/androidFonts.json';
import type { SettingsRecord } from './src/platform/settings/contract';

/**
 * The native build embeds the settings of its flavour, from the JSON file that TAVIO_SETTINGS names:
 * `{ "public": { "BUILD_ENV": "PROD", "flavor": "prod", … }, "protected": { … } }`. Such files stay out of the repository.
 */
const settingsFile = process.env.TAVIO_SETTINGS;
const settings = (
  settingsFile ? JSON.parse(readFileSync(settingsFile, 'utf8')) : {}
) as SettingsRecord;

/**
 * Script bundles come from UPDATE_CHECK_URL, signed with the key that belongs to the certificate in
 * the file that TAVIO_UPDATE_CERTIFICATE names. Without the two the app keeps the bundle it came with.
 */
function updates(): ExpoConfig['updates'] {
  const url = settings.public?.UPDATE_CHECK_URL;
  const certificate = process.env.TAVIO_UPDATE_CERTIFICATE;
  if (!url || !certificate) return { enabled: false };
  return {
    url,
    // The app asks by itself, behind its launch screen.
    checkAutomatically: 'NEVER',
    codeSigningCertificate: relative('', certificate),
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  };
}

const LAUNCHER = './src/design-system/assets/launcher';

const config: ExpoConfig = {
  name: 'Tavio',
  slug: 'tavio',
  version,
  scheme: 'tavio',
  icon: `${LAUNCHER}/icon.png`,
  orientation: 'portrait',
  backgroundColor: '#000000',
  platforms: ['android', 'web'],
  android: {
    package: 'app.tavio',
    adaptiveIcon: {
      foregroundImage: `${LAUNCHER}/adaptive-mark.png`,
      backgroundImage: `${LAUNCHER}/adaptive-ground.png`,
    },
    // The cloud platform's file about this app, without which no push arrives. It stays outside too.
    googleServicesFile: process.env.TAVIO_GOOGLE_SERVICES,
    permissions: [
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.VIBRATE',
      'com.google.android.gms.permission.AD_ID',
    ],
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      // The library for the accelerometer also counts steps, which this app does not.
      'android.permission.ACTIVITY_RECOGNITION',
      // Keeping screenshots out needs no look at the fan's pictures.
      'android.permission.READ_MEDIA_IMAGES',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: `${LAUNCHER}/icon.png` },
  runtimeVersion: { policy: 'fingerprint' },
  updates: updates(),
  plugins: [
    [
      'expo-splash-screen',
      { image: `${LAUNCHER}/launch.png`, imageWidth: 120, backgroundColor: '#000000' },
    ],
    'expo-secure-store',
    ['expo-notifications', { icon: `${LAUNCHER}/launch.png`, color: '#8756FF' }],
    ['expo-camera', { recordAudioAndroid: false }],
    // The app only chooses photos; the library would ask for the microphone too.
    ['expo-image-picker', { microphonePermission: false }],
    // Without the library's service in the background: its notification doesn't lead back to the app.
    ['expo-video', { supportsPictureInPicture: true, supportsBackgroundPlayback: false }],
    './scripts/android/withLinkQueries.js',
    './scripts/android/withLeftToRight.js',
    './scripts/android/withGradleMemory.js',
    ['expo-font', { android: { fonts: androidFonts } }],
  ],
  extra: { settings },
  experiments: { reactCompiler: true },
};

export default config;
