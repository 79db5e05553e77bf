import { ANALYTICS_EVENT_KEY, logAppsFlyerEvent, logEvent } from '@/core/analytics';
import type { PackPurchase } from '@/data/shop';
import type { ShopProduct, ShopProductSku } from '@/domain/shop';
import { productProperties } from '../productProperties';

/** What the fan has bought, and what came of it. */
export interface Bought extends PackPurchase {
  option: ShopProductSku;
}

export type ProductLog = ReturnType<typeof productLog>;

/** Logs what a fan does with a product, in the shop or for a mission of the Start challenge. */
export function productLog(product: ShopProduct, isMission: boolean) {
  const about = productProperties(product);
  const event = (name: string, more?: object) =>
    logEvent(name, { ...about, ...more, ...(isMission && { type: 'start' }) });

  const optionProperties = ({ optionIndex, unitQuantity }: ShopProductSku) => ({
    option: optionIndex,
    quantity: unitQuantity,
    isfirstpurchase: product.isFirstPurchase,
  });

  return {
    event,
    option: (name: string, option: ShopProductSku) => event(name, optionProperties(option)),
    purchase: ({ option, currency, price }: Bought) => {
      const properties = optionProperties(option);
      event(ANALYTICS_EVENT_KEY.COMPLETE_PURCHASE, { ...properties, price: option.nowPriceInKrw });
      logAppsFlyerEvent('af_purchase', {
        ...about,
        ...properties,
        af_currency: currency,
        af_revenue: price,
      });
    },
  };
}
