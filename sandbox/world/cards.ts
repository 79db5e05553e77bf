import type { Vossel, VosselArtist, VosselNonTransferableReason } from '@/domain/cards';
import { ApiError } from '../http/errors';
import { artists, type ArtistGroup, type Season } from './artists';
import type { Clock } from './clock';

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
  /** Why it can't be sent on, if it can't. */
  boundBy?: VosselNonTransferableReason;
  /** Whether its first owner has paid for it. */
  isBought?: boolean;
  mintedAt: string;
  /** When its present owner got it. */
  receivedAt: string;
  /** The token id of the card that it forms a lenticular with. */
  pairedWith?: number;
  /** Of a card that is also sold on paper. */
  print?: CardPrint;
}

export interface CardPrint {
  /** In the QR code on its back, for whoever is the first to scan it. */
  serial: string;
  /** How many fan tokens come with it. */
  vuno: number;
}

export interface Issue extends Pick<Card, 'boundBy' | 'isBought' | 'print'> {
  /** When it was minted and received, if not now. */
  at?: string;
}

interface ClassDesign {
  numbers: readonly string[];
  /** Printed only in the season that is running, for its missions and its larger grid. */
  runningNumbers?: readonly string[];
  textColor: string;
  vunoAmount: number;
}

const common: ClassDesign = {
  numbers: ['101D', '102D', '103D', '104P'],
  runningNumbers: ['105D', '106D', '107D', '108D'],
  textColor: '#FFFFFF',
  vunoAmount: 1,
};

const designs: Readonly<Record<string, ClassDesign>> = {
  First: common,
  Basic: common,
  Premier: { numbers: ['301D'], textColor: '#2B1C08', vunoAmount: 3 },
  Special: { numbers: ['201D', '202D'], textColor: '#1D1638', vunoAmount: 3 },
  Motion: { numbers: ['401D'], textColor: '#FFFFFF', vunoAmount: 2 },
};

/** The motion cards that move: those of the fan whom the sandbox knows best. */
const filmed = [
  'vellora-aurora01-senoa-401d',
  'vellora-mirage01-ilvane-401d',
  'vellora-mirage01-tovelle-401d',
  'ondrel-harbor02-rhovan-401d',
];

export const pathOf = (...parts: string[]) => parts.join('-').toLowerCase();

function collectionsOf(artist: ArtistGroup, season: Season): CardCollection[] {
  return artist.members.flatMap((member) =>
    artist.classes.flatMap((className) => {
      const design = designs[className];
      if (!design) throw new Error(`No card design for the class ${className}`);
      const isRunning = season === artist.seasons.at(-1);
      const numbers = [...design.numbers, ...((isRunning && design.runningNumbers) || [])];
      return numbers.map((collectionNo): CardCollection => {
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
          ...(filmed.includes(collectionId) && {
            frontMedia: `/assets/motion-${collectionId}.mp4`,
          }),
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

/** The card of a whole group, which only a unit grid gives. */
function unitCard(artist: ArtistGroup, season: Season): CardCollection {
  const collectionId = pathOf(artist.id, season.title, 'unit', '501D');
  return {
    collectionId,
    collectionNo: '501D',
    artists: [artist.id],
    artist: { name: artist.id, category: artist.category },
    season: season.title,
    member: artist.title,
    class: 'Unit',
    issued: 'online',
    frontImage: `/assets/cards/${collectionId}.webp`,
    thumbnailImage: `/assets/cards/${collectionId}-small.webp`,
    backImage: `/assets/cards/${pathOf('back', artist.id, season.title, 'Special')}.webp`,
    accentColor: artist.colour,
    backgroundColor: season.primaryColor,
    textColor: '#FFFFFF',
    vunoAmount: 5,
  };
}

/** One for each season. They are in no pack. */
export const unitCards: readonly CardCollection[] = artists.flatMap((artist) =>
  artist.seasons.map((season) => unitCard(artist, season)),
);

const byId = new Map(
  [...collections, ...unitCards].map((collection) => [collection.collectionId, collection]),
);

export function collectionById(collectionId: string): CardCollection {
  const collection = byId.get(collectionId);
  if (!collection) throw new ApiError(404, 'COLLECTION_NOT_FOUND');
  return collection;
}

/** All copies in being, and the press that makes more. */
export class Cards {
  readonly all = new Map<number, Card>();
  private serials = new Map<string, number>();

  constructor(private clock: Clock) {}

  issue(collectionId: string, { at = this.clock.iso(), ...issue }: Issue = {}): Card {
    const collection = collectionById(collectionId);
    // Serials run on with gaps, as other fans draw from the same collection.
    const last = this.serials.get(collectionId) ?? (collectionId.length * 7919) % 400;
    const card: Card = {
      tokenId: 10_001 + this.all.size,
      collection,
      vosselNo: last + 1 + ((this.all.size * 37) % 23),
      ...issue,
      mintedAt: at,
      receivedAt: at,
    };
    this.serials.set(collectionId, card.vosselNo);
    this.all.set(card.tokenId, card);
    return card;
  }

  pair(one: Card, other: Card): void {
    one.pairedWith = other.tokenId;
    other.pairedWith = one.tokenId;
  }

  /** Takes the pair of a card apart. */
  part(card: Card): void {
    const other = this.all.get(card.pairedWith ?? 0);
    delete card.pairedWith;
    delete other?.pairedWith;
  }
}
