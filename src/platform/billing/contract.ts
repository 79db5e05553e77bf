import type { Events } from '../events';
import type { BillingError } from './BillingError';

export interface Purchase {
  productId: string;
  purchaseToken?: string;
  orderId?: string;
  /** The app that the store sold it to. */
  packageName?: string;
  receipt?: string;
}

export interface PricingPhase {
  formattedPrice: string;
  priceAmountMicros: number;
  /** 1 is the regular price, which recurs without end; the others are limited in time. */
  recurrenceMode: number;
}

export interface StoreSubscription {
  productId: string;
  offers: {
    basePlanId: string;
    /** The base plan's own offer has none. */
    offerId?: string;
    offerToken: string;
    pricingPhases: PricingPhase[];
  }[];
}

export interface SubscriptionRequest {
  productId: string;
  /** Without one the store picks the offer. */
  offerToken?: string;
  /** The subscription that ends with the new one, whose full price is charged at once. */
  replaces?: Purchase;
}

export interface BillingEvents {
  /** Whether the connection is open now. */
  connection: boolean;
  purchase: Purchase;
  error: BillingError;
}

/** The phone's store. Whatever it refuses fails with a `BillingError`. */
export interface Billing {
  open(): Promise<void>;
  end(): Promise<void>;
  /** Leaves out what the store doesn't sell. */
  fetchSubscriptions(productIds: string[]): Promise<StoreSubscription[]>;
  /** Settles when the store has taken the request; how it ends arrives as an event. */
  requestSubscription(request: SubscriptionRequest): Promise<void>;
  /**
   * Tells the store that the buyer has got what was paid for. Only what is consumable can be bought
   * again.
   */
  finishTransaction(purchase: Purchase, isConsumable: boolean): Promise<void>;
  on: Events<BillingEvents>['on'];
}
