import { settings } from '@/platform/settings';

/** Addresses that an operator chooses for a build, beside the app's own settings. */
export const HostConfig = {
  /** Generated pictures, videos and pages. */
  STATIC_ASSET_URL: settings.get('STATIC_ASSET_URL'),
  /** The host, without scheme, of the service that serves pictures in the display's density. */
  IMAGE_DELIVERY_HOST: settings.get('IMAGE_DELIVERY_HOST'),
  /** The public endpoints of the main and of the test chain. */
  ABSTRACT_MAIN_RPC_URL: settings.get('ABSTRACT_MAIN_RPC_URL'),
  ABSTRACT_TEST_RPC_URL: settings.get('ABSTRACT_TEST_RPC_URL'),
  /** Under which the login service knows the app of the outside wallet provider. */
  ABSTRACT_APP_ID: settings.get('ABSTRACT_APP_ID'),
  /** The maker's public web site, which holds the terms and policies. */
  PUBLIC_SITE_URL: settings.get('PUBLIC_SITE_URL'),
  /** What fans agree to when their photos may become cards. In the language that the request asks for. */
  MIMORA_FAN_MADE_TERMS_URL: settings.get('MIMORA_FAN_MADE_TERMS_URL'),
  /** What the photo feed is for, and what has no place there. */
  MIMORA_GUIDELINES_URL_KO: settings.get('MIMORA_GUIDELINES_URL_KO'),
  MIMORA_GUIDELINES_URL_EN: settings.get('MIMORA_GUIDELINES_URL_EN'),
  /** The app's page in the phone's store. */
  STORE_PAGE_URL: settings.get('STORE_PAGE_URL'),
  /** Answers to what fans often ask. */
  HELP_PAGE_URL: settings.get('HELP_PAGE_URL'),
  /** The libraries that the app is made with. */
  LICENSES_PAGE_URL: settings.get('LICENSES_PAGE_URL'),
  /** Where the updater asks for a newer script bundle. */
  UPDATE_CHECK_URL: settings.get('UPDATE_CHECK_URL'),
  /** Where fans write to when they need help. */
  SUPPORT_EMAIL: settings.get('SUPPORT_EMAIL'),
} as const;
