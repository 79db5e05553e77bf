import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import androidFonts from './src/design-system/fonts/androidFonts.json';

/**
 * The native build embeds the settings of its flavour, from the JSON file that TAVIO_SETTINGS names:
 * `{ "public": { "BUILD_ENV": "PROD", … }, "protected": { … } }`. Such files stay out of the repository.
 */
const settingsFile = process.env.TAVIO_SETTINGS;
const settings: unknown = settingsFile ? JSON.parse(readFileSync(settingsFile, 'utf8')) : {};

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
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-splash-screen',
      { image: `${LAUNCHER}/launch.png`, imageWidth: 120, backgroundColor: '#000000' },
    ],
    'expo-secure-store',
    './scripts/android/withLinkQueries.js',
    ['expo-font', { android: { fonts: androidFonts } }],
  ],
  extra: { settings },
  experiments: { reactCompiler: true },
};

export default config;
