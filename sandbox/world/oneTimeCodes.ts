import { randomInt } from 'node:crypto';
import type { Clock } from './clock';

const VALID_MS = 10 * 60_000;
const TRIES = 5;

/** Codes of six digits, one at a time for each key: an e-mail address, a ticket. */
export class OneTimeCodes {
  private codes = new Map<string, { code: string; until: number; tries: number }>();

  constructor(private clock: Clock) {}

  /** A new code, which takes the place of the one before. */
  issue(key: string): string {
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    this.codes.set(key, { code, until: this.clock.now() + VALID_MS, tries: TRIES });
    return code;
  }

  /** Whether this is the latest code. It serves once, and ends after some wrong guesses. */
  take(key: string, code: string): boolean {
    const issued = this.codes.get(key);
    if (!issued || issued.until < this.clock.now()) return false;
    issued.tries -= 1;
    const isRight = issued.code === code;
    if (isRight || issued.tries === 0) this.codes.delete(key);
    return isRight;
  }
}
