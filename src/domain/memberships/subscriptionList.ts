import type { MySubscription, ProductV2Sku } from './records';

interface PlansOnOffer {
  /** What the user can choose, in the server's order. */
  subscriptionProducts: ProductV2Sku[];
  /** The store's id of the smallest plan, whose price the others are compared with. */
  oneQuantityItemBundleCode: string;
}

/** The plans of an artist as the user sees them: all of them, or their own and the larger ones. */
export type SubscriptionList =
  | ({ type: 'INACTIVE' } & PlansOnOffer)
  | ({ type: 'ACTIVE'; mySubscription: MySubscription & { sku: ProductV2Sku } } & PlansOnOffer);

export const isMember = ({ status = 'EXPIRED' }: MySubscription): boolean => status !== 'EXPIRED';

/** A plan that is not offered any more, of which only the membership itself tells. */
const withdrawnPlan = ({ title = '', quantity = 0 }: MySubscription): ProductV2Sku => ({
  id: '',
  title,
  description: '',
  quantity,
  sku: { bundleCode: '', planId: '', nowPriceInKrw: 0 },
});

export function toSubscriptionList(
  plans: ProductV2Sku[],
  mine: MySubscription = {},
): SubscriptionList {
  const oneQuantityItemBundleCode =
    plans.find(({ quantity }) => quantity === 1)?.sku.bundleCode ?? '';
  if (!isMember(mine)) {
    return { type: 'INACTIVE', subscriptionProducts: plans, oneQuantityItemBundleCode };
  }
  const sku = plans.find(({ quantity }) => quantity === mine.quantity) ?? withdrawnPlan(mine);
  return {
    type: 'ACTIVE',
    mySubscription: { ...mine, sku },
    subscriptionProducts: plans.filter(({ quantity }) => quantity > sku.quantity),
    oneQuantityItemBundleCode,
  };
}
