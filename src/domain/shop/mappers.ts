import { BuildConfig } from '@/core/config';
import type { StoreProduct } from '@/platform/billing/contract';
import type { Vossel } from '../cards';
import { isSinglePack, packKindOf } from './packs';
import type { ShopProduct, ShopProductSku } from './products';
import type { ProductCategory, ProductDto, ProductOptionDto, PurchasedVosselDto } from './records';

/** An option that has no price yet. */
type ListedSku = Omit<ShopProductSku, 'iap' | 'optionIndex'>;
/** A product as the server lists it, before the phone's store has told its prices. */
export type ListedProduct = Omit<ShopProduct, 'skus'> & { skus: ListedSku[] };

/** The makers' own builds buy from a store entry of their own. */
const storeIdOf = (bundleCode: string) =>
  BuildConfig.BUILD_ENV === 'DEV' ? bundleCode : bundleCode.replace('.dev.', '.');

const toSku =
  (productHid: string) =>
  ({ id, quantity, sku }: ProductOptionDto): ListedSku => ({
    id,
    appStoreSkuId: storeIdOf(sku.bundleCode),
    unitQuantity: quantity,
    preInfo: { productHid, productSkuHid: id, skuHid: sku.id },
    nowPriceInKrw: sku.nowPriceInKrw,
  });

export const getShopProductsAdapter = (products: readonly ProductDto[]): ListedProduct[] =>
  products.map(
    ({
      artistId,
      originalImageUrl,
      description,
      productSkus,
      season,
      class: collectionClass,
      isFirstPurchaseOnly,
      ...product
    }) => ({
      ...product,
      labels: product.labels ?? [],
      artist: artistId,
      bannerImageUrl: originalImageUrl,
      details: description,
      skus: productSkus
        .map(toSku(product.id))
        .sort((one, other) => one.unitQuantity - other.unitQuantity),
      season: season ?? '',
      collectionClass: collectionClass ?? '',
      isFirstPurchase: isFirstPurchaseOnly,
    }),
  );

/** What one card costs in a pack that holds no other, for this kind of pack. */
function unitPriceOf(productId: string, storeProducts: readonly StoreProduct[]): number {
  const kind = packKindOf(productId);
  const ofKind = storeProducts.filter((product) => packKindOf(product.productId) === kind);
  const single = ofKind.find((product) => isSinglePack(product.productId)) ?? ofKind[0];
  return Number(single?.price ?? 0);
}

/** Puts the store's prices on the options, and leaves out those that the store doesn't sell. */
export const attachIapToShopProducts = (
  products: readonly ListedProduct[],
  storeProducts: readonly StoreProduct[],
): ShopProduct[] =>
  products.map((product) => ({
    ...product,
    skus: product.skus.flatMap((sku, optionIndex): ShopProductSku[] => {
      const sold = storeProducts.find(({ productId }) => productId === sku.appStoreSkuId);
      if (!sold) return [];
      const originalPrice = unitPriceOf(sku.appStoreSkuId, storeProducts) * sku.unitQuantity;
      const iap = { ...sold, originalPrice, discountPrice: Number(sold.price) };
      return [{ ...sku, iap, optionIndex }];
    }),
  }));

/** Puts "All" in front where there is a choice, and leaves out what is empty. */
export function withAllCategories(categories: ProductCategory[]): ProductCategory[] {
  if (categories.length < 2) return categories;
  const productCount = categories.reduce((sum, category) => sum + category.productCount, 0);
  const all = { id: 0, title: 'All', productCount };
  return [all, ...categories.filter((category) => category.productCount > 0)];
}

export const purchaseVosselResponseDtoToVossel = ({
  artistName,
  artist,
  ...card
}: PurchasedVosselDto): Vossel => ({
  ...card,
  tokenId: Number(card.tokenId),
  tokenAddress: '',
  artists: [artistName],
  artist: artist && { category: artist.category, name: artist.name },
});
