import { collections, pathOf, type Card, type Cards } from '../cards';
import { DAY, type Clock } from '../clock';
import { fans, type Fan } from './fans';
import { dealGridCards } from './grids';
import { dealMissionCards } from './missions';
import { firstOffer } from './shop';

/** Who holds which copies when the sandbox starts, in the order of the token ids. */
export const dealFirstCards = (
  cards: Cards,
  clock: Clock,
): [email: string, tokenIds: number[]][] => [
  ['fan@tavio.test', dealFan(cards, clock)],
  ['collector@tavio.test', dealCollector(cards, clock, 5000)],
  ...fans.map((fan): [string, number[]] => [`${fan.name}@tavio.test`, dealSome(cards, clock, fan)]),
  ...dealMissionCards(cards, clock),
  [firstOffer.email, firstOffer.cards.map((id) => buy(cards, id, clock.iso(-60 * 60 * 1000)))],
  ...dealGridCards(cards, clock),
];

/** A card out of a pack, by its token id. */
const buy = (cards: Cards, collectionId: string, at: string): number =>
  cards.issue(collectionId, { isBought: true, at }).tokenId;

/**
 * Some 60 cards of two artists: one full set of common cards and pairs of special ones, so that
 * grids can be filled at once, and some doubles, the newest of them minutes old.
 */
function dealFan(cards: Cards, clock: Clock): number[] {
  const owned: [id: string, boundBy?: Card['boundBy']][] = [
    ['vellora-aurora01-ilvane-101d', 'welcome-vossel'],
    ['ondrel-harbor01-caswen-101d', 'welcome-vossel'],
    ['vellora-aurora02-mireth-102d', 'used-for-grid'],
    ['vellora-aurora02-mireth-201d', 'challenge-reward'],
    ['vellora-aurora02-mireth-101d', 'used-for-grid'],
    ['vellora-aurora02-mireth-103d', 'used-for-grid'],
    ['vellora-aurora02-mireth-104p', 'used-for-grid'],
  ];
  const own = (artist: string, season: string, member: string, numbers: string[]) => {
    for (const no of numbers) owned.push([pathOf(artist, season, member, no)]);
  };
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
  owned.push(['vellora-mirage01-yorune-102d', 'mint-pending']);
  return owned.map(([id, boundBy], index) => {
    const age = ((owned.length - 1 - index) / owned.length) * 110 * DAY;
    const isBought = boundBy !== 'welcome-vossel' && boundBy !== 'challenge-reward';
    return cards.issue(id, { boundBy, isBought, at: clock.iso(-age - 5 * 60 * 1000) }).tokenId;
  });
}

/** How many copies the collector holds of one collection, far more than of any other. */
const HOARD = 1_010;

/** Every collection several times over, common ones more often. */
function dealCollector(cards: Cards, clock: Clock, count: number): number[] {
  const pack = collections.flatMap((collection) =>
    Array.from({ length: collection.vunoAmount === 1 ? 3 : 1 }, () => collection.collectionId),
  );
  return Array.from({ length: count }, (_, index) => {
    // A stride without a common divisor visits the whole pack before it repeats.
    const id = index < HOARD ? pack[0]! : pack[(index * 211) % pack.length]!;
    const at = clock.iso(-((count - index) / count) * 380 * DAY);
    return buy(cards, id, at);
  });
}

/** A few cards of each artist whom the fan follows, got one by one since then. */
function dealSome(cards: Cards, clock: Clock, fan: Fan): number[] {
  return Object.entries(fan.follows).flatMap(([artist, days]) => {
    const designs = collections.filter(({ artists }) => artists.includes(artist));
    return Array.from({ length: fan.cards }, (_, index) => {
      const { collectionId } = designs[(fan.name.length * 13 + index * 37) % designs.length]!;
      const at = clock.iso(-((fan.cards - index) / (fan.cards + 1)) * days * DAY);
      return buy(cards, collectionId, at);
    });
  });
}
