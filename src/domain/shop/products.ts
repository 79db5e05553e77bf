import type { StoreProduct } from '@/platform/billing/contract';

/** A block of a product's description, in reading order. */
export type ProductDetailBlock =
  | { type: 'heading' | 'text'; text: string }
  | { type: 'spacing'; spacing: number }
  | { type: 'link'; text: string; href: string };

/** What the buyer pays, as the phone's store says. */
export interface StorePrice extends StoreProduct {
  /** What as many single packs of its kind would cost. */
  originalPrice: number;
  discountPrice: number;
}

/** One purchasable option of a product. */
export interface ShopProductSku {
  id: string;
  /** The store's product id. */
  appStoreSkuId: string;
  /** Cards in this option. */
  unitQuantity: number;
  preInfo: { productHid: string; productSkuHid: string; skuHid: string };
  iap: StorePrice;
  /** Its place among the options that the server lists. */
  optionIndex: number;
  /** The list price in won, which analytics report. */
  nowPriceInKrw: number;
}

export interface ShopProduct {
  id: string;
  title: string;
  /** The artist's id. */
  artist: string;
  bannerImageUrl: string;
  details: ProductDetailBlock[];
  /** By quantity, smallest first. Only what the phone's store sells, so there may be none. */
  skus: ShopProductSku[];
  season: string;
  collectionClass: string;
  opensAt: string;
  activeAt: string;
  /** Null while no end of the sale is set. */
  closeAt: string | null;
  thumbnailImageUrl: string;
  thumbnailTitle: string;
  thumbnailSubTitle: string;
  thumbnailSubTitleColor: string;
  /** The server's settings of the purchase button, passed on unread. */
  purchaseButton: unknown;
  labels: { content: string; textColor: string; backgroundColor: string }[];
  isFirstPurchase: boolean;
  hasBonus: boolean;
}
