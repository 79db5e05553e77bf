import { randomUUID } from 'node:crypto';
import { ApiError } from '../http/errors';
import type { ArtistMember } from './artists';
import type { Card } from './cards';
import type { Clock } from './clock';
import type { Person } from './people';
import type { Payment, Store } from './store';

const HOUR = 60 * 60 * 1000;

/** A membership at half price, after somebody's first purchase. */
interface FirstOffer {
  endsAt: number;
  member: ArtistMember;
}

interface Reservation {
  person: Person;
  /** What is to be bought, by its id at the store. */
  productId: string;
  /** The id of the option or the plan. */
  skuId: string;
}

/** What the server knows of purchases. */
export class Sales {
  private readonly reservations = new Map<string, Reservation>();
  private readonly deliveries = new Map<string, Promise<Card[]>>();
  private readonly offers = new Map<string, FirstOffer>();

  constructor(
    private readonly store: Store,
    private readonly clock: Clock,
  ) {}

  reserve(reservation: Reservation): string {
    const id = randomUUID();
    this.reservations.set(id, reservation);
    return id;
  }

  /** The payment behind a token, if this person made it for what was reserved under this id. */
  check(person: Person, purchaseToken: unknown, id: unknown): [Payment, Reservation] {
    const reservation = this.reservations.get(String(id));
    const payment = this.store.paid(purchaseToken);
    const isValid =
      reservation?.person === person &&
      payment?.productId === reservation.productId &&
      (payment.buyerId ?? person.guid) === person.guid;
    if (!isValid) throw new ApiError(400, 'INVALID_PURCHASE');
    return [payment, reservation];
  }

  /** The same cards, however often somebody asks with the same token. */
  deliver({ purchaseToken = '' }: Payment, mint: () => Promise<Card[]>): Promise<Card[]> {
    const cards = this.deliveries.get(purchaseToken) ?? mint();
    this.deliveries.set(purchaseToken, cards);
    return cards;
  }

  refund(person: Person, orderId: unknown): void {
    const payment = this.store.payments.find((one) => one.orderId === orderId);
    if (payment?.buyerId !== person.guid) throw new ApiError(404, 'ORDER_NOT_FOUND');
    if (this.deliveries.has(payment.purchaseToken ?? '')) throw new ApiError(409, 'BAD_REQUEST');
    this.store.payBack(orderId);
  }

  offer(person: Person, artistId: string, member: ArtistMember, hoursAgo = 0): void {
    const endsAt = this.clock.now() + (24 - hoursAgo) * HOUR;
    this.offers.set(`${person.id} ${artistId}`, { endsAt, member });
  }

  /** The offer that runs for this person. */
  offerTo(person: Person, artistId: string): FirstOffer | undefined {
    const offer = this.offers.get(`${person.id} ${artistId}`);
    return offer && offer.endsAt > this.clock.now() ? offer : undefined;
  }
}
