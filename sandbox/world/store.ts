import { randomBytes } from 'node:crypto';
import type { Purchase, SubscriptionRequest } from '@/platform/billing/contract';
import { ApiError } from '../http/errors';
import { DAY, type Clock } from './clock';
import { packsOnSale } from './storeCatalogue';

/** What nobody finishes is paid back. */
const FINISH_WITHIN = 3 * DAY;

type PaymentState =
  /** The buyer has yet to pay, or somebody to approve. */
  | 'waiting'
  | 'paid'
  /** A subscription that its buyer has got. */
  | 'acknowledged'
  /** A pack that its buyer has got, and may buy again. */
  | 'used up'
  /** Another plan took its place. */
  | 'replaced'
  /** A subscription whose buyer has deleted their account. */
  | 'ended'
  | 'paid back';

export interface Payment extends Omit<Purchase, 'isFinished'> {
  /** The store's account that pays. */
  account: string;
  state: PaymentState;
  paidAt: number;
  /** The token of the subscription that ends with this one. */
  replaces?: string;
}

export type StoreRequest = Omit<SubscriptionRequest, 'offerToken'> & { account: string };

/** The phone's store: what everybody has paid for. */
export class Store {
  private readonly all: Payment[] = [];

  constructor(private readonly clock: Clock) {}

  /** Oldest first. */
  get payments(): readonly Payment[] {
    const tooOld = this.clock.now() - FINISH_WITHIN;
    for (const payment of this.all) {
      if (payment.state === 'paid' && payment.paidAt <= tooOld) payment.state = 'paid back';
    }
    return this.all;
  }

  /** What this account can't buy a second time. */
  ownedBy(account: string): Payment[] {
    return this.payments.filter(
      (payment) =>
        payment.account === account && ['waiting', 'paid', 'acknowledged'].includes(payment.state),
    );
  }

  /** Notes what the buyer has yet to pay for. */
  request({ replaces, ...request }: StoreRequest): Payment {
    const payment: Payment = {
      ...request,
      replaces: replaces?.purchaseToken,
      orderId: `order-${this.all.length + 1}`,
      packageName: 'app.tavio',
      purchaseToken: randomBytes(16).toString('base64url'),
      state: 'waiting',
      paidAt: 0,
    };
    this.all.push(payment);
    return payment;
  }

  pay(payment: Payment): Payment {
    const former = payment.replaces && this.paid(payment.replaces);
    if (former) former.state = 'replaced';
    return Object.assign(payment, { state: 'paid', paidAt: this.clock.now() });
  }

  /** The payment with this token, if the money is still here. */
  paid(purchaseToken: unknown): Payment | undefined {
    return this.payments.find(
      (payment) =>
        payment.purchaseToken === purchaseToken &&
        ['paid', 'acknowledged', 'used up'].includes(payment.state),
    );
  }

  finish(purchaseToken: unknown, isConsumable: boolean): void {
    const payment = this.paid(purchaseToken);
    if (!payment || payment.state === 'used up') throw new ApiError(404, 'E_ITEM_NOT_OWNED');
    const isPack = packsOnSale.some(({ productId }) => productId === payment.productId);
    if (isPack !== isConsumable) throw new ApiError(400, 'E_DEVELOPER_ERROR');
    payment.state = isConsumable ? 'used up' : 'acknowledged';
  }

  endSubscriptionsOf(buyerId: string): void {
    for (const payment of this.payments) {
      if (payment.buyerId === buyerId && payment.state === 'acknowledged') payment.state = 'ended';
    }
  }

  payBack(orderId: unknown): void {
    const payment = this.payments.find((one) => one.orderId === orderId);
    if (!payment) throw new ApiError(404, 'ORDER_NOT_FOUND');
    payment.state = 'paid back';
  }
}
