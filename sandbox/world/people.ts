import type { MembershipStatus } from '@/domain/memberships';
import { createHash } from 'node:crypto';
import type { UserProfileVisibility } from '@/domain/user';
import { linkedWalletOf, walletOf } from '../chain/accounts';
import { ApiError } from '../http/errors';
import { DAY, type Clock } from './clock';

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
  memberships: Record<string, MembershipStatus>;
  /** How often they have bought something of each artist. */
  purchases: Record<string, number>;
  profileImages: Record<string, { thumbnail: string; original: string }>;
  statusMessages: Record<string, string>;
  visibility: Record<string, UserProfileVisibility>;
  language: string;
  country: string;
  pushToken: string | null;
  banned: boolean;
  wasAbsLinked: boolean;
  hasAgreedToAbs: boolean;
}

const PROHIBITED_NICKNAME = /admin|tavio|official|manager/i;

/** As the app reads them. */
export const imagesByArtist = (person: Person) =>
  Object.entries(person.profileImages).map(([artistId, image]) => ({ artistId, image }));

export class People {
  readonly all: Person[] = [];
  /** Whom somebody who tries the app can be, and what for. */
  readonly seeded: { email: string; note: string }[] = [];
  private nextId = 1001;

  constructor(private clock: Clock) {
    this.seed('a fan of two artists, with about 60 cards', {
      email: 'fan@tavio.test',
      nickname: 'moonbyul',
      birth: '2003-04-18',
      following: { vellora: clock.iso(-120 * DAY), ondrel: clock.iso(-90 * DAY) },
      welcomed: ['vellora', 'ondrel'],
      memberships: { vellora: 'ACTIVE' },
      statusMessages: { vellora: 'Front row or nothing' },
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-80 * DAY),
      createdAt: clock.iso(-120 * DAY),
    });
    this.seed('owns 5,000 cards', {
      email: 'collector@tavio.test',
      nickname: 'cardfox',
      birth: '1998-11-02',
      following: { vellora: clock.iso(-400 * DAY) },
      welcomed: ['vellora'],
      purchases: { vellora: 140 },
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-300 * DAY),
      createdAt: clock.iso(-400 * DAY),
    });
    this.seed('is refused', {
      email: 'banned@tavio.test',
      nickname: 'nomore',
      birth: '2001-01-30',
      banned: true,
    });
    this.seed('began to sign up and never said who they are', {
      email: 'unfinished@tavio.test',
      nickname: '',
      birth: '',
    });
    this.seed('signs with the wallet of an outside provider', {
      email: 'linked@tavio.test',
      nickname: 'keyholder',
      birth: '2000-07-09',
      wasAbsLinked: true,
      following: { vellora: clock.iso(-60 * DAY) },
      welcomed: ['vellora'],
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-60 * DAY),
      createdAt: clock.iso(-60 * DAY),
    });
    this.seed('has just signed up and follows nobody yet', {
      email: 'new@tavio.test',
      nickname: 'firstday',
      birth: '2006-07-07',
    });
  }

  private seed(note: string, given: Parameters<People['add']>[0]): void {
    this.seeded.push({ email: given.email, note });
    this.add(given);
  }

  add(given: Partial<Person> & Pick<Person, 'email' | 'nickname' | 'birth'>): Person {
    const id = this.nextId++;
    const person: Person = {
      id,
      guid: createHash('sha256').update(`guid ${given.email}`).digest('hex').slice(0, 32),
      nicknameChangedAt: null,
      address: (given.wasAbsLinked ? linkedWalletOf : walletOf)(given.email).address,
      createdAt: this.clock.iso(),
      marketingConsentDate: null,
      lastViewedArtist: null,
      following: {},
      welcomed: [],
      memberships: {},
      purchases: {},
      profileImages: {},
      statusMessages: {},
      visibility: {},
      language: 'en',
      country: 'US',
      pushToken: null,
      banned: false,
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
