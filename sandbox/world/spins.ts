import type { SpinRate } from '@/domain/spin';
import { ApiError } from '../http/errors';
import type { ArtistGroup } from './artists';
import { collections, type Card, type CardCollection } from './cards';
import type { Person } from './people';
import type { PointTransaction } from './points';

/** One card traded for what lies under one of 16 others. */
export interface SpinRound {
  id: string;
  personId: number;
  /** The one that the fan gives. */
  card: Card;
  /** Set where points have taken the place of a ticket. */
  payment?: PointTransaction;
  state: 'opened' | 'aborted' | 'spun' | 'being picked' | 'picked';
  /** What the fan got: a class, or that the spin failed. */
  outcome?: string;
}

export const FAILED = 'Fail';
const POSITIONS = 16;

/** In percent. What an artist has no cards of counts as failed. */
const CHANCES: Readonly<Record<string, number>> = {
  First: 58.5,
  Basic: 61.25,
  Special: 12.5,
  Motion: 6.25,
  Premier: 2.75,
};

export function ratesOf({ seasons, classes }: ArtistGroup): SpinRate[] {
  const chances = classes.map((type) => ({ type, chance: CHANCES[type] ?? 0 }));
  const won = chances.reduce((sum, { chance }) => sum + chance, 0);
  const rates = [...chances, { type: FAILED, chance: 100 - won }];
  return seasons
    .filter(({ spinable }) => spinable)
    .map(({ title }, index) => ({
      order: index + 1,
      title,
      rates: rates.map(({ type, chance }) => ({ type, rate: chance.toFixed(2) })),
    }));
}

function drawClass(artist: ArtistGroup): string {
  let left = Math.random() * 100;
  return artist.classes.find((type) => (left -= CHANCES[type] ?? 0) < 0) ?? FAILED;
}

/** A card of the class and the season by any member. */
function drawCard(type: string, { artist, season }: CardCollection): CardCollection | null {
  const all = collections.filter(
    (one) => one.artist.name === artist.name && one.season === season && one.class === type,
  );
  return all[Math.floor(Math.random() * all.length)] ?? null;
}

export class Spins {
  private readonly all: SpinRound[] = [];
  /** Outcomes that somebody has asked for, in place of luck. */
  readonly next: string[] = [];

  /** Whoever missed the answer asks again, and gets the same round. */
  open(person: Person, card: Card): SpinRound {
    const before = this.of(person).find((one) => one.card === card && one.state === 'opened');
    if (before) return before;
    const id = `spin-${this.all.length + 1}`;
    const round: SpinRound = { id, personId: person.id, card, state: 'opened' };
    this.all.push(round);
    return round;
  }

  byId(person: Person, id: unknown): SpinRound | undefined {
    return this.of(person).find((one) => one.id === id);
  }

  /** The oldest one whose card has yet to be picked. */
  waiting(person: Person, artistId: string): SpinRound | undefined {
    return this.of(person).find(
      ({ state, card }) => state === 'spun' && card.collection.artist.name === artistId,
    );
  }

  /** How many cards of a class have been won. */
  countWon(artistId: string, type: string): number {
    return this.all.filter(
      ({ outcome, card }) => outcome === type && card.collection.artist.name === artistId,
    ).length;
  }

  /** What lies under the 16 cards, once the fan has chosen one of them. */
  deal(round: SpinRound, artist: ArtistGroup, index: unknown): (CardCollection | null)[] {
    const isPosition = Number.isInteger(index) && Number(index) >= 0 && Number(index) < POSITIONS;
    if (!isPosition) throw new ApiError(400, 'VALIDATION_ERROR');
    round.outcome = this.next.shift() ?? drawClass(artist);
    return Array.from({ length: POSITIONS }, (_, position) => {
      const type = position === index ? round.outcome! : drawClass(artist);
      return drawCard(type, round.card.collection);
    });
  }

  private of(person: Person): SpinRound[] {
    return this.all.filter(({ personId }) => personId === person.id);
  }
}
