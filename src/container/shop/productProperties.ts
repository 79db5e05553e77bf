import type { ShopProduct } from '@/domain/shop';

/** What every event about a product tells of it. */
export const productProperties = ({ artist, season, collectionClass, id }: ShopProduct) => ({
  artist,
  season,
  class: collectionClass,
  productId: id,
});
