import { isPack } from '@/domain/shop';

/** Whether it is a membership of this artist: the store's ids of plans hold the artist's id. */
export const isPlanOf = (productId: string, artistId: string): boolean =>
  !isPack(productId) && productId.includes(artistId.toLowerCase());
