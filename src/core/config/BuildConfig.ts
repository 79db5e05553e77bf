import { settings } from '@/platform/settings';

/**
 * The settings of this build, read once at process start. Values are never written into the code:
 * the native build embeds them for its flavour, and in the browser the sandbox gives them.
 */
export const BuildConfig = {
  BUILD_ENV: settings.get('BUILD_ENV'),
  TAVIO_API_URL: settings.get('TAVIO_API_URL'),
  TAVIO_WEB_URL: required('TAVIO_WEB_URL').replace(/\/+$/, ''),
  FIREBASE_CLOUD_MESSAGING_API_KEY: settings.get('FIREBASE_CLOUD_MESSAGING_API_KEY'),
  ONESIGNAL_APP_ID: settings.get('ONESIGNAL_APP_ID'),
  FACEBOOK_APP_ID: settings.get('FACEBOOK_APP_ID'),
  FACEBOOK_CLIENT_TOKEN: settings.get('FACEBOOK_CLIENT_TOKEN'),
  MIXPANEL_TOKEN: settings.get('MIXPANEL_TOKEN'),
  ADJUST_APP_TOKEN: settings.get('ADJUST_APP_TOKEN'),
  NOTIFLY_PROJECT_ID: settings.get('NOTIFLY_PROJECT_ID'),
  NOTIFLY_USERNAME: settings.get('NOTIFLY_USERNAME'),
  NOTIFLY_PASSWORD: settings.get('NOTIFLY_PASSWORD'),
  CHANNELIO_PLUGIN_KEY: settings.get('CHANNELIO_PLUGIN_KEY'),
  APPSFLYER_DEV_KEY: settings.get('APPSFLYER_DEV_KEY'),
  APPSFLYER_APP_ID: settings.get('APPSFLYER_APP_ID'),
  APPSFLYER_ONELINK_URL: settings.get('APPSFLYER_ONELINK_URL'),
  SPIN_POOL_WALLET_ADDRESS: settings.get('SPIN_POOL_WALLET_ADDRESS'),
  VUNO_CONTRACT_ADDRESS: settings.get('VUNO_CONTRACT_ADDRESS'),
  VOSSEL_CONTRACT_ADDRESS: settings.get('VOSSEL_CONTRACT_ADDRESS'),
  SOLVANE_CONTRACT_ADDRESS: settings.get('SOLVANE_CONTRACT_ADDRESS'),
  PAYMASTER_CONTRACT_ADDRESS: settings.get('PAYMASTER_CONTRACT_ADDRESS'),
  PRIVY_APP_ID: settings.get('PRIVY_APP_ID'),
  PRIVY_CLIENT_ID: settings.get('PRIVY_CLIENT_ID'),
  STREAM_CHAT_API_KEY: settings.get('STREAM_CHAT_API_KEY'),
  BASE64_ENCRYPTION_KEY: settings.getProtected('BASE64_ENCRYPTION_KEY'),
  WEB_SHOP_URL: settings.get('WEB_SHOP_URL'),
} as const;

function required(name: string): string {
  const value = settings.get(name);
  if (value) return value;
  throw new Error(
    `The build setting ${name} is missing. Name a settings file in TAVIO_SETTINGS when you build for a phone; in the browser, open the address that "npm start" prints.`,
  );
}
