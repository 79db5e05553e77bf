import type { MembershipStatus } from '@/domain/memberships';
import type { LocalText } from '../../http/language';
import { artists, requireArtist, type ArtistGroup } from '../artists';
import { DAY, type Clock } from '../clock';
import type { Membership, NewPerson } from '../people';

export interface ShopCategory {
  id: number;
  artistId: string;
  title: LocalText;
}

const seasonPacksTitle: LocalText = {
  en: 'Season packs',
  ko: '시즌 팩',
  ja: 'シーズンパック',
  'zh-cn': '赛季卡包',
  'zh-tw': '賽季卡包',
};

export const shopCategories: readonly ShopCategory[] = [
  {
    id: 11,
    artistId: 'vellora',
    title: seasonPacksTitle,
  },
  {
    id: 12,
    artistId: 'vellora',
    title: {
      en: 'Member packs',
      ko: '멤버 팩',
      ja: 'メンバーパック',
      'zh-cn': '成员卡包',
      'zh-tw': '成員卡包',
    },
  },
  // The next tour brings its first products.
  {
    id: 13,
    artistId: 'vellora',
    title: { en: 'Tour', ko: '투어', ja: 'ツアー', 'zh-cn': '巡演', 'zh-tw': '巡演' },
  },
  {
    id: 21,
    artistId: 'ondrel',
    title: seasonPacksTitle,
  },
];

/** Store ids with the cards in each pack. The store sells all but the largest of the first season's. */
const lines = {
  plain: [1, 4, 8, 12].map((count) => [count, `com.welmora.vossel.bundle${count}.2025`] as const),
  motion: [1, 4, 8, 12].map(
    (count) => [count, `com.welmora.motion.vossel.bundle${count}.2025`] as const,
  ),
  special: [
    [1, 'com.welmora.8800.vossel.bundle1.2025'],
    [4, 'com.welmora.34000.vossel.bundle4.2025'],
    [8, 'com.welmora.64000.vossel.bundle8.2025'],
    [12, 'com.welmora.91000.vossel.bundle12.2025'],
  ],
  firstSeason: [
    [1, 'com.welmora.vossel.oriv01'],
    [3, 'com.welmora.vossel.oriv01.bundle3'],
    [5, 'com.welmora.vossel.oriv01.bundle5'],
    [10, 'com.welmora.vossel.oriv01.bundle10'],
  ],
  single: [[1, 'com.welmora.vossel.bundle1.2025']],
} satisfies Record<string, (readonly [count: number, productId: string])[]>;

export interface ShopItem {
  id: string;
  categoryId: number;
  artistId: string;
  season: string;
  className: string;
  /** Whose cards are in it, if not everybody's. */
  member?: string;
  options: readonly (readonly [count: number, productId: string])[];
  /** In days from the start of the sandbox. */
  opens: number;
  closes?: number;
  isFirstPurchaseOnly?: boolean;
  hasBonus?: boolean;
  /** Sold by the last mission of the Start challenge, which it completes, and not in the shop. */
  isMission?: boolean;
}

const lineOf = (season: string, className: string) => {
  if (className === 'Motion') return lines.motion;
  if (className === 'Premier' || className === 'Special') return lines.special;
  return season.endsWith('01') && season !== 'Mirage01' ? lines.firstSeason : lines.plain;
};

/** Newest season first, as the shop shows them. */
const seasonPacks = (artistId: string, categoryId: number): Omit<ShopItem, 'id'>[] => {
  const { seasons, classes } = requireArtist(artistId);
  return [...seasons].reverse().flatMap(({ title: season }, age) =>
    classes.map((className) => ({
      categoryId,
      artistId,
      season,
      className,
      options: lineOf(season, className),
      opens: -30 - 200 * age,
    })),
  );
};

const memberPacks = (season: string, opens: number): Omit<ShopItem, 'id'>[] =>
  requireArtist('vellora').members.map(({ name: member }) => ({
    categoryId: 12,
    artistId: 'vellora',
    season,
    className: 'First',
    member,
    options: lines.plain,
    opens,
  }));

/** Cards of the newest season's first class. */
const singlePack = ({ id: artistId, seasons, classes }: ArtistGroup) => ({
  artistId,
  season: seasons.at(-1)!.title,
  className: classes[0]!,
  options: lines.single,
  opens: -30,
});

const firstPurchase = (artistId: string, categoryId: number): Omit<ShopItem, 'id'> => ({
  ...singlePack(requireArtist(artistId)),
  categoryId,
  isFirstPurchaseOnly: true,
});

const [newest, premier, special, ...older] = seasonPacks('vellora', 11);

/** In the order in which the shop shows them: what newcomers buy comes first. */
export const shopItems: readonly ShopItem[] = [
  firstPurchase('vellora', 11),
  { ...newest!, hasBonus: true },
  { ...premier!, opens: 2 },
  { ...special!, closes: -1 },
  ...older,
  ...memberPacks('Mirage01', -20),
  ...memberPacks('Aurora02', -250),
  ...seasonPacks('ondrel', 21),
  firstPurchase('ondrel', 21),
]
  .map((item, index) => ({ ...item, id: String(301 + index) }))
  .sort((one, other) => Number(!one.isFirstPurchaseOnly) - Number(!other.isFirstPurchaseOnly));

/** Packs of one member's cards show them, the others the group. */
export const packPicture = ({ artistId, season, className, member }: ShopItem) =>
  `/assets/${['pack', artistId, season, className, member].filter(Boolean).join('-').toLowerCase()}.webp`;

export const missionItems: readonly ShopItem[] = artists.map((artist, index) => ({
  ...singlePack(artist),
  id: String(401 + index),
  categoryId: 0,
  isMission: true,
}));

export const membership = (
  clock: Clock,
  quantity: number,
  status: MembershipStatus = 'ACTIVE',
  platform = 'android',
): Membership => ({
  status,
  quantity,
  platform,
  expiryTime: clock.iso(19 * DAY),
  channels: new Map(),
});

/** They have joined two channels, and may join a third. */
export const membershipOfFan = (clock: Clock): Membership => ({
  ...membership(clock, 3),
  channels: new Map([
    [11, clock.iso(-45 * DAY)],
    [13, clock.iso(-3 * DAY)],
  ]),
});

/** The more cards somebody has, the more channels they have joined. */
export function membershipOf(artistId: string, cards: number, clock: Clock): Membership {
  const members = requireArtist(artistId).members.slice(0, Math.ceil(cards / 8));
  return {
    ...membership(clock, members.length),
    channels: new Map(members.map(({ id }, index) => [id, clock.iso(-(cards + 9 * index) * DAY)])),
  };
}

/** When the offer after somebody's first purchase began, and for whose channel. */
export const firstOffer = {
  email: 'offer@tavio.test',
  artistId: 'vellora',
  member: 'Mireth',
  hoursAgo: 1,
  cards: ['vellora-mirage01-mireth-101d'],
} as const;

const follower = (clock: Clock, email: string, nickname: string): NewPerson => ({
  email,
  nickname,
  birth: '2002-05-12',
  following: { vellora: clock.iso(-20 * DAY) },
  welcomed: ['vellora'],
  lastViewedArtist: 'vellora',
  marketingConsentDate: clock.iso(-20 * DAY),
  createdAt: clock.iso(-20 * DAY),
});

/** People who have bought something, and what they are there for. */
export const buyers = (clock: Clock): [note: string, person: NewPerson][] => [
  [
    'bought a first card pack an hour ago, and is offered a membership at half price',
    {
      ...follower(clock, firstOffer.email, 'halfmoon'),
      purchases: { vellora: 1 },
      firstPurchases: { vellora: 1 },
    },
  ],
  [
    'bought the membership on a phone of another make',
    {
      ...follower(clock, 'elsewhere@tavio.test', 'twophones'),
      memberships: { vellora: membership(clock, 1, 'ACTIVE', 'ios') },
    },
  ],
  [
    'has the largest membership, which is paused, and has joined every channel',
    {
      ...follower(clock, 'top@tavio.test', 'allfive'),
      following: { vellora: clock.iso(-1240 * DAY) },
      createdAt: clock.iso(-1240 * DAY),
      memberships: {
        vellora: {
          ...membership(clock, 5, 'PAUSED'),
          channels: new Map([11, 12, 13, 14, 15].map((id) => [id, clock.iso(-1234 * DAY)])),
        },
      },
    },
  ],
  [
    'has a membership for two, which is not sold any more',
    {
      ...follower(clock, 'duo@tavio.test', 'twofavorites'),
      memberships: { vellora: membership(clock, 2) },
    },
  ],
  [
    'had a membership, which has run out, and had joined two channels',
    {
      ...follower(clock, 'lapsed@tavio.test', 'comebacksoon'),
      memberships: {
        vellora: {
          ...membership(clock, 2, 'EXPIRED'),
          expiryTime: clock.iso(-2 * DAY),
          channels: new Map([12, 14].map((id) => [id, clock.iso(-19 * DAY)])),
        },
      },
    },
  ],
  [
    'is a member, but may not take part in live broadcasts for five days',
    {
      ...follower(clock, 'muted@tavio.test', 'tooloud'),
      following: { vellora: clock.iso(-20 * DAY), ondrel: clock.iso(-20 * DAY) },
      welcomed: ['vellora', 'ondrel'],
      lastViewedArtist: 'ondrel',
      memberships: {
        ondrel: { ...membership(clock, 1), channels: new Map([[21, clock.iso(-10 * DAY)]]) },
      },
      liveBan: { expiresAt: clock.iso(5 * DAY) },
    },
  ],
];
