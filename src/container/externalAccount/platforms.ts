import { assets } from '@/design-system/assets';
import type { ValueOf } from '@/utils/constantRecord';

/** Where a fan may have an account that Tavio can know. The values are the server's. */
export const ExternalAccountPlatform = { TWITTER: 'twitter' } as const;
export type ExternalAccountPlatform = ValueOf<typeof ExternalAccountPlatform>;

export const EXTERNAL_ACCOUNT_IMAGES: Record<ExternalAccountPlatform, number> = {
  twitter: assets.ICON_SNS_TWITTER,
};

export interface ExternalAccountConnectInfo {
  id: ExternalAccountPlatform;
  name: string;
  imageSource: number;
}

/** In the order of the page's rows. */
export const EXTERNAL_ACCOUNT_CONNECT_ITEMS: readonly ExternalAccountConnectInfo[] = [
  { id: 'twitter', name: 'X', imageSource: EXTERNAL_ACCOUNT_IMAGES.twitter },
];
