import type { Vossel, VosselArtist } from '../cards';
import type { ShopProduct } from './products';

export interface ProductOptionDto {
  id: string;
  /** Cards in this option. */
  quantity: number;
  /** The bundle code is the store's product id. */
  sku: { id: string; bundleCode: string; nowPriceInKrw: number };
}

type SameInShopProduct =
  | 'id'
  | 'title'
  | 'opensAt'
  | 'activeAt'
  | 'closeAt'
  | 'thumbnailImageUrl'
  | 'thumbnailTitle'
  | 'thumbnailSubTitle'
  | 'thumbnailSubTitleColor'
  | 'purchaseButton'
  | 'labels'
  | 'hasBonus';

/** A product as the server sends it. */
export interface ProductDto extends Pick<ShopProduct, SameInShopProduct> {
  artistId: string;
  originalImageUrl: string;
  description: ShopProduct['details'];
  productSkus: ProductOptionDto[];
  season?: string | null;
  class?: string | null;
  isFirstPurchaseOnly: boolean;
}

export interface ProductPage {
  /** Products that match, over all pages. */
  count: number;
  items: ProductDto[];
}

export interface ProductsParams {
  artistId?: string;
  categoryId?: number;
  take: number;
  skip?: number;
}

/** The id 0 stands for all categories. */
export interface ProductCategory {
  id: number;
  title: string;
  productCount: number;
}

/** Where the server finds the order at the store, in case the money has to go back. */
export interface RefundRequest {
  packageName: string;
  orderId: string;
}

export interface PurchaseVosselRequest {
  platform: 'android';
  /** The store's purchase token. */
  receiptId: string;
  /** The id that the server reserved for the purchase. */
  purchaseHid: string;
  refund: RefundRequest;
}

/** A card that was bought, as the server sends it. */
export interface PurchasedVosselDto extends Omit<Vossel, 'tokenId' | 'tokenAddress' | 'artists'> {
  tokenId: string;
  artistName: string;
  artist?: VosselArtist;
}
