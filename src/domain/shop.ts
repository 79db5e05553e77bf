/** A block of a product's description, in reading order. */
export type ProductDetailBlock =
  | { type: 'heading' | 'text'; text: string }
  | { type: 'spacing'; spacing: number }
  | { type: 'link'; text: string; href: string };

/** What the phone's store says about an option. Only the two numbers are there before it answers. */
export interface StorePrice {
  originalPrice: number;
  discountPrice: number;
  price?: string;
  currency?: string;
  /** The store's own formatted price. */
  localizedPrice?: string;
  countryCode?: string;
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
  optionIndex: number;
  nowPriceInKrw: number;
}

export interface ShopProduct {
  id: string;
  title: string;
  /** The artist's id. */
  artist: string;
  bannerImageUrl: string;
  details: ProductDetailBlock[];
  /** By quantity, smallest first. */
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
