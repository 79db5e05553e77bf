import type { ShopProduct } from '@/domain/shop';
import type { AttendanceMissionParams, Id } from './common';

export interface ShopParams {
  /** A product to open at once; "-1" means none. */
  productId?: string;
}

export interface ShopDetailParams extends Omit<AttendanceMissionParams, 'rewardMember'> {
  product: ShopProduct;
  onRefresh: () => void;
}

export type ShopRoutes = {
  Shop: ShopParams | undefined;
  ShopDetail: ShopDetailParams;
  LiveMembershipScreen: { from?: string; videoId?: Id } | undefined;
  /** A link gives `type`, every other opener `from`. */
  LiveMembershipPromotionScreen: { from?: 'first_discount' | 'vossel'; type?: string } | undefined;
};
