/*
 * Ranks an artist's fans by cards held or bought, grids completed or tokens given in votes.
 * places() gets a number for each eligible person from count(), puts equal numbers together and
 * only then hands out ranks. What is counted stops at asOf, a moment that jumps ahead once a day,
 * so anything newer stays out until the next jump. Only the time of the first run is kept; the
 * places are counted afresh on each call.
 */
import type { ActivityRankKind } from '@/domain/rankings';
import type { Chain } from '../chain';
import type { ArtistGroup } from './artists';
import { isPurchase, type CardMoves } from './cardMoves';
import type { Cards } from './cards';
import { DAY, type Clock } from './clock';
import type { Grids } from './grids';
import { ownedCards } from './ownedCards';
import type { People, Person } from './people';
import type { Votes } from './votes';

export interface Place {
  rank: number;
  value: number;
  /** All who share it. */
  people: Person[];
}

interface Counted {
  people: People;
  cards: Cards;
  chain: Chain;
  cardMoves: CardMoves;
  grids: Grids;
  votes: Votes;
}

const HOUR = DAY / 24;

/** Whether cards count that were bought, or else those that are held. */
export const countsPurchases = ({ id }: ArtistGroup) => id === 'vellora';

/** The fans of an artist in the order of what they have done in the running season. */
export class Rankings {
  /** Rankings are computed once a day from then on. */
  private readonly firstRun: number;

  constructor(
    private readonly world: Counted,
    private readonly clock: Clock,
  ) {
    this.firstRun = clock.now() - 6 * HOUR;
  }

  /** Up to when they count. */
  get asOf(): number {
    // The first run lies six hours before the start, so 17 hours in this is still 0, and at 18
    // hours it becomes 1.
    const days = Math.floor((this.clock.now() - this.firstRun) / DAY);
    return this.firstRun + days * DAY;
  }

  /** The first place first. Nobody is in it who has done nothing. */
  places(artist: ArtistGroup, kind: ActivityRankKind, memberId?: number): Place[] {
    const member = artist.members.find(({ id }) => id === memberId)?.name;
    const byValue = new Map<number, Person[]>();
    for (const person of this.world.people.all) {
      if (person.banned || !(artist.id in person.following)) continue;
      const value = this.count(person, artist, kind, member);
      if (value > 0) byValue.set(value, [...(byValue.get(value) ?? []), person]);
    }
    // A tie leaves a gap: four people with 9, 5, 5 and 2 get the ranks 1, 2, 2 and 4. The sort has
    // to come before the map, which raises the rank as it goes.
    let rank = 1;
    return [...byValue]
      .sort(([one], [other]) => other - one)
      .map(([value, people]) => {
        const place = { rank, value, people };
        rank += people.length;
        return place;
      });
  }

  private count(person: Person, artist: ArtistGroup, kind: ActivityRankKind, member?: string) {
    // The running season is the last in the list, which must not be empty.
    const season = artist.seasons.at(-1)!;
    const isCounted = (time: string | number) => new Date(time).getTime() <= this.asOf;
    const isOfMember = (name: string | undefined) => !member || member === name;
    switch (kind) {
      case 'hold_vossels_per_season': {
        // Both branches yield cards, so one filter for artist, season and member serves them. A
        // bought card counts by the time of its move, with no check that it is still held.
        const cards = countsPurchases(artist)
          ? this.world.cardMoves
              .of(person.address)
              .filter((move) => isPurchase(move) && isCounted(move.at))
              .map(({ card }) => card)
          : ownedCards(this.world, person, artist.id).filter(({ receivedAt }) =>
              isCounted(receivedAt),
            );
        return cards.filter(
          ({ collection }) =>
            collection.artist.name === artist.id &&
            collection.season === season.title &&
            isOfMember(collection.member),
        ).length;
      }
      case 'grid_per_season':
        return this.world.grids
          .of(person)
          .filter(
            ({ grid, completedAt }) =>
              grid.edition.artistId === artist.id &&
              grid.season.title === season.title &&
              isOfMember(grid.member?.name) &&
              isCounted(completedAt),
          ).length;
      case 'solvane_per_vuno_in_season':
        // A vote counts as a whole once it has ended, if that was between the season's start and
        // asOf. Contributions are matched by address, and several from one person add up.
        return this.world.votes.all
          .filter(
            ({ artistId, endAt }) =>
              artistId === artist.id && Date.parse(season.startDate) <= endAt && isCounted(endAt),
          )
          .flatMap((vote) => this.world.votes.contributors(vote))
          .filter(({ address }) => address === person.address)
          .reduce((sum, { vuno }) => sum + vuno, 0);
    }
  }
}
