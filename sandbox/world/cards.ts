import type { Vossel, VosselArtist } from '@/domain/cards';
import { artists, type ArtistGroup, type Season } from './artists';
import { DAY, type Clock } from './clock';

/** One card design. */
export interface CardCollection extends Omit<Vossel, 'tokenId' | 'vosselNo' | 'tokenAddress'> {
  /** Slot number of the grids, then "D" for a digital or "P" for a printed card. */
  collectionNo: string;
  artist: VosselArtist;
  issued: 'online' | 'offline';
}

/** One copy. Who holds it after the first deal is the chain's affair. */
export interface Card {
  tokenId: number;
  collection: CardCollection;
  /** Serial number within the collection. */
  vosselNo: number;
  origin: 'pack' | 'welcome' | 'reward' | 'printed';
  mintedAt: string;
}

interface ClassDesign {
  numbers: readonly string[];
  textColor: string;
  vunoAmount: number;
}

const common = { numbers: ['101D', '102D', '103D', '104P'], textColor: '#FFFFFF', vunoAmount: 1 };

const designs: Readonly<Record<string, ClassDesign>> = {
  First: common,
  Basic: common,
  Premier: { numbers: ['301D'], textColor: '#2B1C08', vunoAmount: 3 },
  Special: { numbers: ['201D', '202D'], textColor: '#1D1638', vunoAmount: 3 },
  Motion: { numbers: ['401D'], textColor: '#FFFFFF', vunoAmount: 2 },
};

const pathOf = (...parts: string[]) => parts.join('-').toLowerCase();

function collectionsOf(artist: ArtistGroup, season: Season): CardCollection[] {
  return artist.members.flatMap((member) =>
    artist.classes.flatMap((className) => {
      const design = designs[className];
      if (!design) throw new Error(`No card design for the class ${className}`);
      return design.numbers.map((collectionNo): CardCollection => {
        const collectionId = pathOf(artist.id, season.title, member.name, collectionNo);
        return {
          collectionId,
          collectionNo,
          artists: [artist.id],
          artist: { name: artist.id, category: artist.category },
          season: season.title,
          member: member.name,
          class: className,
          issued: collectionNo.endsWith('P') ? 'offline' : 'online',
          frontImage: `/assets/cards/${collectionId}.webp`,
          thumbnailImage: `/assets/cards/${collectionId}-small.webp`,
          backImage: `/assets/cards/${pathOf('back', artist.id, season.title, className)}.webp`,
          // Laid over the card when the fan turns the band on.
          ...(artist.category === 'B' && {
            bandImageUrl: `/assets/${pathOf(artist.id, member.name)}.png`,
          }),
          accentColor: member.colour,
          backgroundColor: season.primaryColor,
          // The band of category B is the same on all of a member's cards, and dark.
          textColor: artist.category === 'B' ? '#FFFFFF' : design.textColor,
          vunoAmount: design.vunoAmount,
        };
      });
    }),
  );
}

export const collections: readonly CardCollection[] = artists.flatMap((artist) =>
  artist.seasons.flatMap((season) => collectionsOf(artist, season)),
);

const byId = new Map(collections.map((collection) => [collection.collectionId, collection]));

function collectionById(collectionId: string): CardCollection {
  const collection = byId.get(collectionId);
  if (!collection) throw new Error(`No card collection ${collectionId}`);
  return collection;
}

/** All copies in being, and the press that makes more. */
export class Cards {
  readonly all = new Map<number, Card>();
  /** Token ids that each seeded person starts with, by e-mail address, oldest first. */
  readonly firstDeal: Readonly<Record<string, readonly number[]>>;
  private serials = new Map<string, number>();

  constructor(private clock: Clock) {
    this.firstDeal = {
      'fan@tavio.test': this.dealFan(),
      'collector@tavio.test': this.dealCollector(5000),
    };
  }

  issue(collectionId: string, origin: Card['origin'] = 'pack', mintedAt = this.clock.iso()): Card {
    const collection = collectionById(collectionId);
    // Serials run on with gaps, as other fans draw from the same collection.
    const last = this.serials.get(collectionId) ?? (collectionId.length * 7919) % 400;
    const card: Card = {
      tokenId: 10_001 + this.all.size,
      collection,
      vosselNo: last + 1 + ((this.all.size * 37) % 23),
      origin,
      mintedAt,
    };
    this.serials.set(collectionId, card.vosselNo);
    this.all.set(card.tokenId, card);
    return card;
  }

  /**
   * Some 60 cards of two artists: one full set of common cards and pairs of special ones, so that
   * grids can be filled at once, and some doubles, the newest of them minutes old.
   */
  private dealFan(): number[] {
    const owned: [id: string, origin?: Card['origin']][] = [];
    const own = (artist: string, season: string, member: string, numbers: string[]) => {
      for (const no of numbers)
        owned.push([pathOf(artist, season, member, no), no.endsWith('P') ? 'printed' : 'pack']);
    };
    owned.push(
      ['vellora-aurora01-ilvane-101d', 'welcome'],
      ['ondrel-harbor01-caswen-101d', 'welcome'],
    );
    own('vellora', 'Aurora01', 'Mireth', ['101D', '102D', '201D']);
    own('vellora', 'Aurora01', 'Senoa', ['101D', '103D', '104P', '401D']);
    own('vellora', 'Aurora02', 'Yorune', ['101D', '102D', '103D', '104P', '201D']);
    own('vellora', 'Aurora02', 'Tovelle', ['102D', '103D', '301D']);
    own('vellora', 'Mirage01', 'Mireth', ['101D', '102D', '103D', '103D', '201D', '202D']);
    own('vellora', 'Mirage01', 'Tovelle', ['101D', '104P', '201D', '202D', '401D']);
    own('vellora', 'Mirage01', 'Senoa', ['102D', '102D', '102D', '301D']);
    own('ondrel', 'Harbor01', 'Oskell', ['101D', '103D', '201D']);
    own('ondrel', 'Harbor01', 'Kestan', ['101D', '102D', '103D', '104P']);
    own('ondrel', 'Harbor02', 'Tevrin', ['101D', '102D', '103D', '104P', '201D', '202D']);
    own('ondrel', 'Harbor02', 'Rhovan', ['101D', '102D', '102D', '401D']);
    own('ondrel', 'Harbor02', 'Caswen', ['103D', '104P', '201D']);
    own('vellora', 'Mirage01', 'Yorune', ['101D', '103D']);
    own('vellora', 'Mirage01', 'Ilvane', ['101D', '102D', '103D', '104P', '201D', '301D', '401D']);
    return owned.map(([id, origin], at) => {
      const age = ((owned.length - 1 - at) / owned.length) * 110 * DAY;
      return this.issue(id, origin, this.clock.iso(-age - 5 * 60 * 1000)).tokenId;
    });
  }

  /** Every collection several times over, common ones more often. */
  private dealCollector(count: number): number[] {
    const pack = collections.flatMap((collection) =>
      Array.from({ length: collection.vunoAmount === 1 ? 3 : 1 }, () => collection.collectionId),
    );
    return Array.from({ length: count }, (_, at) => {
      // A stride without a common divisor visits the whole pack before it repeats.
      const id = pack[(at * 211) % pack.length]!;
      return this.issue(id, 'pack', this.clock.iso(-((count - at) / count) * 380 * DAY)).tokenId;
    });
  }
}
