import { DAY, type Clock } from './clock';
import type { Person } from './people';

const MOST = 3;

interface Tickets {
  count: number;
  /** When the next one arrives, unless the fan holds as many as they can. */
  nextAt?: number;
}

/** Everybody's free turns of each artist's card spin. */
export class SpinTickets {
  private readonly all = new Map<string, Tickets>();

  constructor(private readonly clock: Clock) {}

  of(person: Person, artistId: string): Readonly<Tickets> {
    const key = `${person.id}/${artistId}`;
    const tickets = this.all.get(key) ?? { count: 1, nextAt: this.clock.now() + DAY };
    this.all.set(key, tickets);
    while (tickets.nextAt !== undefined && tickets.nextAt <= this.clock.now()) {
      this.setCount(tickets, tickets.count + 1, tickets.nextAt);
    }
    return tickets;
  }

  give(person: Person, artistId: string, count: number, secondsToNext = DAY / 1000): void {
    const nextAt = count < MOST ? this.clock.now() + secondsToNext * 1000 : undefined;
    this.all.set(`${person.id}/${artistId}`, { count, nextAt });
  }

  /** Whether there was one to take. */
  take(person: Person, artistId: string): boolean {
    const tickets = this.of(person, artistId);
    if (tickets.count === 0) return false;
    this.setCount(tickets, tickets.count - 1, this.clock.now());
    return true;
  }

  /** The day until the next ticket begins when the one before it arrives, or the first is used. */
  private setCount(tickets: Tickets, count: number, now: number): void {
    const isUnderWay = count < tickets.count && tickets.nextAt !== undefined;
    tickets.count = count;
    if (!isUnderWay) tickets.nextAt = count < MOST ? now + DAY : undefined;
  }
}
