import type { ShopProduct } from '@/domain/shop';

type SalesWindow = Pick<ShopProduct, 'activeAt' | 'closeAt'>;

/** By the server's time: the phone's clock may be wrong. */
export function isOnSale({ activeAt, closeAt }: SalesWindow, serverTime: string): boolean {
  const now = Date.parse(serverTime);
  return Date.parse(activeAt) < now && (!closeAt || now < Date.parse(closeAt));
}
