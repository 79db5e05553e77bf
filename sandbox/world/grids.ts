import { ApiError } from '../http/errors';
import type { Card, CardCollection } from './cards';
import { DAY, type Clock } from './clock';
import type { Grid } from './gridPlans';
import type { Person } from './people';
import type { GridEdition } from './seed/editions';

/** One time that somebody has completed a grid. */
export interface Completion {
  id: number;
  grid: Grid;
  personId: number;
  /** In the order of the slots. */
  used: Card[];
  /** The person's place among all who completed the grid. */
  place: number;
  completedAt: string;
  reward: CardCollection;
  /** Whether the person has got the reward. */
  isClaimed: boolean;
}

/** Who has completed which grids. */
export class Grids {
  private readonly all: Completion[] = [];
  private readonly start: number;

  constructor(private readonly clock: Clock) {
    this.start = clock.now();
  }

  createdAt = ({ daysOld }: GridEdition): string =>
    new Date(this.start - daysOld * DAY).toISOString();

  /** A person's completions, oldest first. */
  of(person: Person): Completion[] {
    return this.all.filter(({ personId }) => personId === person.id);
  }

  byId(person: Person, id: unknown): Completion {
    const completion = this.of(person).find((one) => one.id === Number(id));
    if (!completion) throw new ApiError(404, 'GRID_STATUS_NOT_FOUND');
    return completion;
  }

  add(person: Person, grid: Grid, used: Card[], completedAt = this.clock.iso()): Completion {
    const all = this.all.filter((one) => one.grid === grid);
    const own = all.filter(({ personId }) => personId === person.id);
    // Those before are among the edition's others.
    const sinceStart = all.filter((one) => Date.parse(one.completedAt) >= this.start);
    const completion: Completion = {
      id: 5001 + this.all.length,
      personId: person.id,
      grid,
      used,
      place: grid.edition.completedByOthers + sinceStart.length + 1,
      completedAt,
      // One after the other, so that whoever goes on gets them all.
      reward: grid.rewards[own.length % grid.rewards.length]!,
      isClaimed: false,
    };
    this.all.push(completion);
    return completion;
  }
}
