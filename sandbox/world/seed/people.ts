import type { UserProfileVisibility } from '@/domain/user';
import { DAY, type Clock } from '../clock';
import type { NewPerson } from '../people';
import { fans, type Fan } from './fans';
import { liveFans } from './liveFans';
import { buyers, membershipOf, membershipOfFan } from './shop';

/** Whom somebody who tries the app can be, and what for. */
const cast = (clock: Clock): [note: string, person: NewPerson][] => [
  [
    'a fan of two artists, with about 60 cards',
    {
      email: 'fan@tavio.test',
      nickname: 'tidelantern',
      birth: '2003-04-18',
      following: { vellora: clock.iso(-120 * DAY), ondrel: clock.iso(-90 * DAY) },
      welcomed: ['vellora', 'ondrel'],
      memberships: { vellora: membershipOfFan(clock) },
      profileImages: { vellora: '/assets/member-vellora-mireth.webp' },
      statusMessages: { vellora: 'Front row or nothing' },
      backEachDaySince: { vellora: clock.iso(-12 * DAY), ondrel: clock.iso(-3 * DAY) },
      livesJoined: { vellora: 14, ondrel: 2 },
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-80 * DAY),
      createdAt: clock.iso(-120 * DAY),
    },
  ],
  [
    'owns 5,000 cards',
    {
      email: 'collector@tavio.test',
      nickname: 'cardfox',
      birth: '1998-11-02',
      following: { vellora: clock.iso(-400 * DAY) },
      welcomed: ['vellora'],
      purchases: { vellora: 140 },
      firstPurchases: { vellora: 1 },
      xAccount: 'cardfox',
      livesJoined: { vellora: 1_234 },
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-300 * DAY),
      createdAt: clock.iso(-400 * DAY),
    },
  ],
  [
    'is refused',
    { email: 'banned@tavio.test', nickname: 'nomore', birth: '2001-01-30', banned: true },
  ],
  [
    'began to sign up and never said who they are',
    { email: 'unfinished@tavio.test', nickname: '', birth: '' },
  ],
  [
    'signs with the wallet of an outside provider',
    {
      email: 'linked@tavio.test',
      nickname: 'keyholder',
      birth: '2000-07-09',
      wasAbsLinked: true,
      following: { vellora: clock.iso(-60 * DAY) },
      welcomed: ['vellora'],
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-60 * DAY),
      createdAt: clock.iso(-60 * DAY),
    },
  ],
  [
    'plays the Start challenge: at its beginning, at its last mission, and before the special card',
    {
      email: 'missions@tavio.test',
      nickname: 'startline',
      birth: '2004-09-21',
      following: {
        vellora: clock.iso(-3 * 60 * 60 * 1000),
        ondrel: clock.iso(-3 * 60 * 60 * 1000),
        pyxane: clock.iso(-3 * 60 * 60 * 1000),
      },
      welcomed: ['vellora', 'ondrel', 'pyxane'],
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-3 * 60 * 60 * 1000),
      createdAt: clock.iso(-3 * 60 * 60 * 1000),
    },
  ],
  [
    'has not agreed to the new chain yet',
    {
      email: 'consent@tavio.test',
      nickname: 'oldharbour',
      birth: '2000-02-14',
      following: { vellora: clock.iso(-200 * DAY) },
      welcomed: ['vellora'],
      lastViewedArtist: 'vellora',
      marketingConsentDate: clock.iso(-200 * DAY),
      createdAt: clock.iso(-200 * DAY),
      hasAgreedToAbs: false,
    },
  ],
  [
    'has just signed up and follows nobody yet',
    { email: 'new@tavio.test', nickname: 'firstday', birth: '2006-07-07' },
  ],
];

/**
 * A profile with every part closed. It is also the base for partly open ones, which spread it and
 * switch on single parts.
 */
const hidden: UserProfileVisibility = {
  activity: false,
  favoritedVossel: false,
  overview: false,
  connectedChannel: false,
  badge: false,
  ranking: false,
  vosselStatistics: false,
};
/**
 * Keyed by the name of a fan, which is the part of the email before the @. velvetradio shows the
 * activity and hides the other six parts. A fan who isn't listed gets an empty object, so no
 * setting is stored for any artist.
 */
const visibility: Readonly<Record<string, UserProfileVisibility>> = {
  mosslamp: hidden,
  velvetradio: { ...hidden, activity: true },
};

/**
 * Works out a whole account from a few facts, so that its parts agree with each other. fan.cards
 * does most of the work: it goes into the memberships, and with 10 cards the fan has come back
 * each day for 10 days and joined 13 lives of each artist.
 */
function fanAccount({ name, nickname, birth, follows, ...fan }: Fan, clock: Clock): NewPerson {
  // The order of the keys in follows matters, because the first artist becomes the one viewed
  // last.
  const artists = Object.keys(follows);
  // Repeats one value for each followed artist: with vellora and ondrel it gives { vellora: value,
  // ondrel: value }. The value isn't copied, so a visibility object is the same one under every
  // artist, and changing it in place would change it for all of them.
  const ofEach = <Value>(value: Value) => Object.fromEntries(artists.map((id) => [id, value]));
  // The account is as old as its longest follow, so nobody follows an artist before signing up:
  // follows of 30 and 90 days give a date 90 days ago. At least one follow is needed, as Math.max
  // of nothing is -Infinity, which makes no valid date.
  const since = clock.iso(-Math.max(...Object.values(follows)) * DAY);
  return {
    email: `${name}@tavio.test`,
    nickname,
    birth,
    language: fan.language,
    country: fan.country,
    following: Object.fromEntries(
      Object.entries(follows).map(([id, days]) => [id, clock.iso(-days * DAY)]),
    ),
    welcomed: artists,
    lastViewedArtist: artists[0],
    profileImages: ofEach(`/assets/fan-${name}.webp`),
    statusMessages: ofEach(fan.statusMessage),
    memberships: Object.fromEntries(artists.map((id) => [id, membershipOf(id, fan.cards, clock)])),
    backEachDaySince: ofEach(clock.iso(-fan.cards * DAY)),
    livesJoined: ofEach(fan.cards + 3),
    visibility: visibility[name] ? ofEach(visibility[name]) : {},
    marketingConsentDate: since,
    createdAt: since,
  };
}

/** Everybody who has an account when the sandbox starts. Only the cast has a note. */
export const firstPeople = (clock: Clock): { note?: string; person: NewPerson }[] => [
  ...cast(clock).map(([note, person]) => ({ note, person })),
  ...fans.map((fan) => ({ person: fanAccount(fan, clock) })),
  ...buyers(clock).map(([note, person]) => ({ note, person })),
  ...liveFans(clock).map(([note, person]) => ({ note, person })),
];
