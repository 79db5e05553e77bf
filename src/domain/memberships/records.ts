/** "EXPIRED", or no status at all, means that the user is no member. */
export type MembershipStatus = 'ACTIVE' | 'DOWNGRADING' | 'PAUSED' | 'EXPIRED';

/** The user's membership of one artist. Whoever never was a member has none of the fields. */
export interface MySubscription {
  status?: MembershipStatus;
  /** How many member channels it opens. */
  quantity?: number;
  /** The plan's name. */
  title?: string;
  /** The end of the month that has been paid for. */
  expiryTime?: string;
  /** "android" for what was bought in this app. */
  platform?: string;
}

/** A plan as the server offers it. */
export interface ProductV2Sku {
  id: string;
  title: string;
  description: string;
  /** How many member channels it opens. */
  quantity: number;
  sku: {
    /** The store's product id. */
    bundleCode: string;
    /** The store's base plan. */
    planId: string;
    /** The list price, which analytics report. */
    nowPriceInKrw: number;
  };
}

export interface SubscriptionProduct {
  productV2Skus: ProductV2Sku[];
}

/** How the user stands with the offer for those who have just bought their first pack. */
export interface FirstPurchasePromotionStatus {
  purchaseCount?: number;
  isSubscribed?: boolean;
  /** Absent while no offer runs. */
  promotionEndDate?: string;
  /** Whose card was bought, and whose channel the offer opens. */
  purchasedCollectionMember?: { id: number; name: string; profileImageUrl: string };
}
