import { createHash } from 'node:crypto';
import { linkedWalletOf, walletOf } from '../chain/accounts';
import type { Clock } from './clock';

/** One registered fan, as the server knows them. */
export interface Person {
  id: number;
  guid: string;
  email: string;
  nickname: string;
  /** "yyyy-MM-dd" */
  birth: string;
  /** Their wallet: the login service's, or the one that they linked. */
  address: string;
  createdAt: string;
  marketingConsentDate: string | null;
  lastViewedArtist: string | null;
  /** Ids of the artists that they follow, in the order of following. */
  following: string[];
  /** Ids of the artists whose welcome cards they have received. */
  welcomed: string[];
  profileImages: Record<string, { thumbnail: string; original: string }>;
  language: string;
  country: string;
  banned: boolean;
  wasAbsLinked: boolean;
  hasAgreedToAbs: boolean;
}

const DAY = 24 * 60 * 60 * 1000;

export class People {
  readonly all: Person[] = [];
  private nextId = 1001;

  constructor(private clock: Clock) {
    this.add({
      email: 'fan@tavio.test',
      nickname: 'moonbyul',
      birth: '2003-04-18',
      following: ['vellora'],
      welcomed: ['vellora'],
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-80 * DAY),
      createdAt: clock.iso(-120 * DAY),
    });
    this.add({
      email: 'collector@tavio.test',
      nickname: 'cardfox',
      birth: '1998-11-02',
      following: ['vellora'],
      welcomed: ['vellora'],
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-300 * DAY),
      createdAt: clock.iso(-400 * DAY),
    });
    this.add({
      email: 'banned@tavio.test',
      nickname: 'nomore',
      birth: '2001-01-30',
      banned: true,
    });
  }

  add(given: Partial<Person> & Pick<Person, 'email' | 'nickname' | 'birth'>): Person {
    const id = this.nextId++;
    const person: Person = {
      id,
      guid: createHash('sha256').update(`guid ${given.email}`).digest('hex').slice(0, 32),
      address: (given.wasAbsLinked ? linkedWalletOf : walletOf)(given.email).address,
      createdAt: this.clock.iso(),
      marketingConsentDate: null,
      lastViewedArtist: null,
      following: [],
      welcomed: [],
      profileImages: {},
      language: 'en',
      country: 'US',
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
  byEmail(email: string): Person | undefined {
    return this.all.find((person) => person.email === email.toLowerCase());
  }
  byNickname(nickname: string): Person | undefined {
    return this.all.find((person) => person.nickname.toLowerCase() === nickname.toLowerCase());
  }
}
