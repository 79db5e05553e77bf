import { randomBytes } from 'node:crypto';
import type { People, Person } from './people';

export interface XAccount {
  username: string;
  displayName: string;
}

/** Who is signed in to X in the phone's browser. */
export const xAccounts: readonly XAccount[] = [
  { username: 'tidelantern', displayName: 'Tide Lantern' },
  { username: 'secondrow', displayName: 'second row, always' },
  { username: 'cardfox', displayName: 'Card Fox' },
];

/** How often each post of every account was shared, by the number at the end of its address. */
const retweets: Readonly<Record<string, number>> = { 101: 240, 102: 88, 103: 4 };

/** What X lets the app's server know. */
export class XLinks {
  /** Who began to link an account, by the state that goes with them to X and back. */
  private readonly begun = new Map<string, Person>();
  /** The account behind each code, which serves once. */
  private readonly codes = new Map<string, XAccount>();
  private readonly rewarded = new Set<string>();

  constructor(private readonly people: People) {}

  accountOf({ xAccount }: Person): XAccount | undefined {
    return xAccounts.find(({ username }) => username === xAccount);
  }

  begin(person: Person): string {
    const state = randomBytes(12).toString('base64');
    this.begun.set(state, person);
    return state;
  }

  allow(username: unknown): string | undefined {
    const account = xAccounts.find((one) => one.username === username);
    if (!account) return undefined;
    const code = randomBytes(16).toString('base64url');
    this.codes.set(code, account);
    return code;
  }

  /** Links the account behind the code. Gives back why not, if it can't. */
  link(person: Person, code: string, state: string): string | undefined {
    const account = this.codes.get(code);
    this.codes.delete(code);
    if (!account || this.begun.get(state) !== person) return 'INVALID_REQUEST';
    this.begun.delete(state);
    const owner = this.people.all.find(({ xAccount }) => xAccount === account.username);
    if (owner && owner !== person) return 'ALREADY_CONNECTED_PLATFORM_USER';
    person.xAccount = account.username;
    return undefined;
  }

  /** Why this post earns its author nothing, if it doesn't. */
  takeReward(person: Person, url: string, retweetCount: number): string | undefined {
    const [, author, id = ''] = /^https:\/\/x\.com\/(\w+)\/status\/(\d+)/.exec(url.trim()) ?? [];
    const count = retweets[id];
    if (!author || count === undefined) return 'POST_NOT_FOUND';
    if (author !== person.xAccount) return 'NOT_POST_OWNER';
    if (count < retweetCount) return 'INSUFFICIENT_POST_REWARD_CONDITION';
    const post = `${author}/${id}`;
    if (this.rewarded.has(post)) return 'ALREADY_REWARDED';
    this.rewarded.add(post);
    return undefined;
  }
}
