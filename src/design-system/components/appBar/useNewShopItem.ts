import { useEffect, useState } from 'react';
import { remoteConfig } from '@/core/remoteConfig';
import { AppBarVariant } from './AppBarVariant';

const WITH_SHOP: readonly AppBarVariant[] = [
  AppBarVariant.ARTIST_SHOP_VUNO,
  AppBarVariant.BACK_SHOP_VUNO,
  AppBarVariant.ARTIST_ICON,
  AppBarVariant.ARTIST_PROFILE,
];

/** Whether the shop has something new of this artist. Read anew for each artist and kind of bar. */
export function useNewShopItem(artistId: string, variant: AppBarVariant): boolean {
  const [isNewShopItem, setIsNewShopItem] = useState(false);

  useEffect(() => {
    if (!artistId || !WITH_SHOP.includes(variant)) return;
    let isCurrent = true;
    const read = async () => {
      await remoteConfig().fetchAndActivate();
      const isNew = remoteConfig().getValue(`shop_new_product_${artistId}`).asBoolean() === true;
      if (isCurrent) setIsNewShopItem(isNew);
    };
    // Without an answer the shop button stays as it is.
    read().catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [artistId, variant]);

  return isNewShopItem;
}
