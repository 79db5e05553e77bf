import type { MembershipStatus } from '@/domain/memberships';
import { createHash } from 'node:crypto';
import type { UserProfileVisibility } from '@/domain/user';
import { linkedWalletOf, walletOf } from '../chain/accounts';
import { ApiError } from '../http/errors';
import type { Clock } from './clock';

export interface Membership {
  status: MembershipStatus;
  /** How many member channels it opens. */
  quantity: number;
  /** The end of the month that has been paid for. */
  expiryTime: string;
  /** What kind of phone it was bought on. */
  platform: string;
  /** When the channels of members have been joined, by the member's id. */
  channels: ReadonlyMap<number, string>;
}

/** One registered fan, as the server knows them. Records by artist have the artist's id as key. */
export interface Person {
  id: number;
  guid: string;
  email: string;
  nickname: string;
  /** When they last chose another nickname. */
  nicknameChangedAt: string | null;
  /** "yyyy-MM-dd" */
  birth: string;
  /** Their wallet: the login service's, or the one that they linked. */
  address: string;
  createdAt: string;
  marketingConsentDate: string | null;
  lastViewedArtist: string | null;
  /** When they began to follow each artist, in the order of following. */
  following: Record<string, string>;
  /** Ids of the artists whose welcome cards they have received. */
  welcomed: string[];
  memberships: Record<string, Membership>;
  /** How often they have bought something of each artist. */
  purchases: Record<string, number>;
  /** How many of these were packs for a first purchase. */
  firstPurchases: Record<string, number>;
  /** Paths on the sandbox's address. */
  profileImages: Record<string, string>;
  statusMessages: Record<string, string>;
  /** Since when they have come every day, if not from the beginning. */
  backEachDaySince: Record<string, string>;
  /** How many live sessions they have joined. */
  livesJoined: Record<string, number>;
  visibility: Record<string, UserProfileVisibility>;
  language: string;
  country: string;
  pushToken: string | null;
  /** The name of the X account that they linked. */
  xAccount: string | null;
  banned: boolean;
  /** Keeps them out of broadcasts. */
  liveBan: { expiresAt?: string } | null;
  wasAbsLinked: boolean;
  hasAgreedToAbs: boolean;
}

export type NewPerson = Partial<Person> & Pick<Person, 'email' | 'nickname' | 'birth'>;

const PROHIBITED_NICKNAME = /admin|tavio|official|manager/i;

/** As the app reads them. */
export const imagesByArtist = (person: Person, url: string) =>
  Object.entries(person.profileImages).map(([artistId, path]) => ({
    artistId,
    image: { thumbnail: url + path, original: url + path },
  }));

export class People {
  readonly all: Person[] = [];
  /** Whom somebody who tries the app can be, and what for. */
  readonly seeded: { email: string; note: string }[] = [];
  private nextId = 1001;

  constructor(
    private clock: Clock,
    firstPeople: readonly { note?: string; person: NewPerson }[],
  ) {
    for (const { note, person } of firstPeople) {
      this.add(person);
      if (note) this.seeded.push({ email: person.email, note });
    }
  }

  add(given: NewPerson): Person {
    const id = this.nextId++;
    const person: Person = {
      id,
      // Another one for whoever comes back after deleting their account.
      guid: createHash('sha256').update(`guid ${id} ${given.email}`).digest('hex').slice(0, 32),
      nicknameChangedAt: null,
      address: (given.wasAbsLinked ? linkedWalletOf : walletOf)(given.email).address,
      createdAt: this.clock.iso(),
      marketingConsentDate: null,
      lastViewedArtist: null,
      following: {},
      welcomed: [],
      memberships: {},
      purchases: {},
      firstPurchases: {},
      profileImages: {},
      statusMessages: {},
      backEachDaySince: {},
      livesJoined: {},
      visibility: {},
      language: 'en',
      country: 'US',
      pushToken: null,
      xAccount: null,
      banned: false,
      liveBan: null,
      wasAbsLinked: false,
      hasAgreedToAbs: true,
      ...given,
    };
    this.all.push(person);
    return person;
  }

  remove(person: Person): void {
    this.all.splice(this.all.indexOf(person), 1);
  }
  byId(id: number): Person | undefined {
    return this.all.find((person) => person.id === id);
  }
  /** The ban from broadcasts that holds now. */
  liveBanOf({ liveBan }: Person): Person['liveBan'] {
    const isOver = Date.parse(liveBan?.expiresAt ?? '') <= this.clock.now();
    return isOver ? null : liveBan;
  }

  byEmail(email: string): Person | undefined {
    return this.all.find((person) => person.email === email.toLowerCase());
  }
  /** By wallet: somebody may have one account by e-mail and another through the outside provider. */
  byAddress(address: string): Person | undefined {
    return this.all.find((person) => person.address === address);
  }
  byNickname(nickname: string): Person | undefined {
    return this.all.find((person) => person.nickname.toLowerCase() === nickname.toLowerCase());
  }

  /** The nickname, when this person may have it; whoever signs up is nobody yet. */
  checkNickname(nickname: unknown, person?: Person): string {
    if (typeof nickname !== 'string' || nickname.length < 4 || nickname.length > 15) {
      throw new ApiError(400, 'VALIDATION_ERROR');
    }
    if (PROHIBITED_NICKNAME.test(nickname)) throw new ApiError(400, 'USER_NICKNAME_PROHIBITED');
    const owner = this.byNickname(nickname);
    if (owner && owner !== person) throw new ApiError(409, 'USER_NICKNAME_ALREADY_TAKEN');
    return nickname;
  }

  checkBirth(birth: unknown): string {
    const isDate = /^\d{4}-\d{2}-\d{2}$/.test(String(birth));
    if (isDate && Date.parse(String(birth)) < this.clock.now()) return String(birth);
    throw new ApiError(400, 'VALIDATION_ERROR');
  }
}
