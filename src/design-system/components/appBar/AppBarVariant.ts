import type { ValueOf } from '@/utils/constantRecord';

/** What stands in the bar: its left side, its title, its right side. */
export const AppBarVariant = {
  ARTIST_SHOP_VUNO: 'artist-shop-vuno',
  ARTIST_ICON: 'artist-icon',
  ARTIST_PROFILE: 'artist-profile',
  BACK: 'BACK',
  BACK_TITLE: 'back-title',
  BACK_SHOP_VUNO: 'back-shop-vuno',
  BACK_TITLE_VUNO: 'back-title-vuno',
  CLOSE: 'close',
  CLOSE_LEFT: 'close-left',
  BACK_TEXT_BUTTON: 'back-text-button',
  BACK_POINT_BUTTON: 'back-point-button',
} as const;
export type AppBarVariant = ValueOf<typeof AppBarVariant>;
