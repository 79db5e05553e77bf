import type { Events } from '../events';
import type { BillingError } from './BillingError';

/** What a request says about itself. The store keeps it with the payment and gives it back. */
export interface PurchaseMarks {
  /** Who buys, by a name that tells nobody else anything. */
  buyerId?: string;
  /** The server's id of this purchase. A subscription that replaces another can't carry it. */
  purchaseId?: string;
}

export interface Purchase extends PurchaseMarks {
  productId: string;
  purchaseToken?: string;
  orderId?: string;
  /** The app that the store sold it to. */
  packageName?: string;
  /** Whether the store knows that the buyer has got it. What nobody finishes, it pays back after days. */
  isFinished: boolean;
}

/** Something that is bought once, such as a pack. */
export interface StoreProduct {
  productId: string;
  /** As the store writes it, in the buyer's currency. */
  localizedPrice: string;
  /** The same as a decimal number, such as "4.99". */
  price: string;
  /** Such as "KRW". */
  currency: string;
}

export interface PricingPhase {
  formattedPrice: string;
  priceAmountMicros: number;
  /** 1 is the regular price, which recurs without end; the others are limited in time. */
  recurrenceMode: number;
}

export interface StoreSubscriptionOffer {
  basePlanId: string;
  /** The base plan's own offer has none. */
  offerId?: string;
  offerToken: string;
  pricingPhases: PricingPhase[];
}

export interface StoreSubscription {
  productId: string;
  offers: StoreSubscriptionOffer[];
}

export interface ProductRequest extends PurchaseMarks {
  productId: string;
}

export interface SubscriptionRequest extends PurchaseMarks {
  productId: string;
  /** Says which offer is bought, and so at what price. */
  offerToken: string;
  /** The subscription that ends with the new one, whose full price is charged at once. */
  replaces?: Purchase;
}

export interface BillingEvents {
  /** Paid just now, or asked for again by a buyer who has it already. */
  purchase: Purchase;
  error: BillingError;
}

/**
 * The phone's store. Whatever it refuses fails with a `BillingError`, and so does what it leaves
 * unanswered. Every question opens the connection where there is none.
 */
export interface Billing {
  open(): Promise<void>;
  end(): Promise<void>;
  /** Leaves out what the store doesn't sell. */
  fetchProducts(productIds: string[]): Promise<StoreProduct[]>;
  fetchSubscriptions(productIds: string[]): Promise<StoreSubscription[]>;
  /** What the buyer has paid for: subscriptions that run, and products that haven't been used up. */
  fetchPurchases(): Promise<Purchase[]>;
  /** What the buyer has asked for, and nobody has paid or approved yet. */
  fetchPending(): Promise<Purchase[]>;
  /** These settle when the store has taken the request; how it ends arrives as an event. */
  requestProduct(request: ProductRequest): Promise<void>;
  requestSubscription(request: SubscriptionRequest): Promise<void>;
  /**
   * Tells the store that the buyer has got what was paid for. Only what is consumable can be bought
   * again.
   */
  finishTransaction(purchase: Purchase, isConsumable: boolean): Promise<void>;
  on: Events<BillingEvents>['on'];
}
