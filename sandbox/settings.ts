import type { BrowserStart } from '@/platform/phone/start';
import { chainSettings } from './chain/contracts/addresses';
import type { World } from './world';

/**
 * The build settings that the browser build runs with. Every address is the sandbox's own. Ids and
 * keys of the services are plain names: the sandbox's services take them and nothing else does.
 */
export function settingsFor(url: string, world: World): BrowserStart['settings'] {
  return {
    public: {
      BUILD_ENV: 'DEV',
      // Spares people the ribbon of the makers' own builds.
      flavor: 'prod',
      TAVIO_API_URL: url,
      TAVIO_WEB_URL: `${url}/web`,
      WEB_SHOP_URL: `${url}/web-shop`,
      SERVICES_URL: url,
      STATIC_ASSET_URL: url,
      ABSTRACT_TEST_RPC_URL: `${url}/chain/rpc`,
      ...chainSettings,
      ABSTRACT_APP_ID: 'sandboxabstractwallet0001',
      PUBLIC_SITE_URL: url,
      MIMORA_FAN_MADE_TERMS_URL: `${url}/web/mimora/fan-made-terms`,
      MIMORA_GUIDELINES_URL_KO: `${url}/web/mimora/guidelines-ko`,
      MIMORA_GUIDELINES_URL_EN: `${url}/web/mimora/guidelines-en`,
      STORE_PAGE_URL: `${url}/pages/store.html`,
      HELP_PAGE_URL: `${url}/pages/help.html`,
      LICENSES_PAGE_URL: `${url}/pages/licenses.html`,
      UPDATE_CHECK_URL: `${url}/services/updates/api/check-update`,
      UPDATE_SIGNING_PUBLIC_KEY: world.updateKeys.publicKey
        .export({ type: 'spki', format: 'der' })
        .toString('base64'),
      SUPPORT_EMAIL: 'help@tavio.test',
      APPSFLYER_ONELINK_URL: 'https://go.tavio.test',
      FIREBASE_CLOUD_MESSAGING_API_KEY: 'sandbox-cloud-push',
      ONESIGNAL_APP_ID: 'sandbox-push-audience',
      FACEBOOK_APP_ID: 'sandbox-social',
      FACEBOOK_CLIENT_TOKEN: 'sandbox-social-client',
      MIXPANEL_TOKEN: 'sandbox-product-analytics',
      ADJUST_APP_TOKEN: 'sandbox-attribution-2',
      NOTIFLY_PROJECT_ID: 'sandbox-marketing-messaging',
      NOTIFLY_USERNAME: 'sandbox',
      CHANNELIO_PLUGIN_KEY: 'sandbox-support-messenger',
      APPSFLYER_DEV_KEY: 'sandbox-attribution',
      APPSFLYER_APP_ID: 'sandbox-attribution-app',
      PRIVY_APP_ID: 'sandbox-login',
      PRIVY_CLIENT_ID: 'sandbox-login-client',
      STREAM_CHAT_API_KEY: 'sandbox-chat',
    },
    protected: { BASE64_ENCRYPTION_KEY: world.encryptionKey.toString('base64') },
  };
}
