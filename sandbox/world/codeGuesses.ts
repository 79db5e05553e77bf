import { ApiError } from '../http/errors';
import type { Clock } from './clock';
import type { Person } from './people';

const LIMIT = 10;
const REMEMBERED_MS = 60 * 1000;

/** Printed codes are worth something: who tries one wrong code after the other has to wait a minute. */
export class CodeGuesses {
  private readonly wrong = new Map<number, number[]>();

  constructor(private readonly clock: Clock) {}

  /** Looks a code up for somebody, and counts those that don't exist. */
  lookUp<Found>(person: Person, find: () => Found): Found {
    const now = this.clock.now();
    const recent = (this.wrong.get(person.id) ?? []).filter((at) => at > now - REMEMBERED_MS);
    if (recent.length >= LIMIT) throw new ApiError(429, 'TOO_MANY_REQUESTS');
    try {
      return find();
    } catch (error) {
      if (error instanceof ApiError && error.status === 404) {
        this.wrong.set(person.id, [...recent, now]);
      }
      throw error;
    }
  }
}
