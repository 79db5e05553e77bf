import type { CardPrint, Cards } from '../cards';
import { DAY, type Clock } from '../clock';

type Printed = readonly [collectionId: string, print: CardPrint];

const inShops: readonly Printed[] = [
  ['vellora-mirage01-senoa-104p', { serial: 'VSSL-SENOA-0001', vuno: 1 }],
  ['vellora-mirage01-yorune-104p', { serial: 'VSSL-YORUNE-0001', vuno: 3 }],
  ['pyxane-static02-korva-104p', { serial: 'VSSL-KORVA-0001', vuno: 1 }],
];
/** `fan@` has scanned it. */
const scanned: Printed = [
  'vellora-mirage01-tovelle-104p',
  { serial: 'VSSL-TOVELLE-0001', vuno: 1 },
];

/** Prints cards on paper, and gives the token ids of those that are in the shops. */
export function printCards(cards: Cards, clock: Clock): number[] {
  const [id, print] = scanned;
  const first = [...cards.all.values()].find(({ collection }) => collection.collectionId === id);
  first!.print = print;
  const at = clock.iso(-20 * DAY);
  return inShops.map(
    ([collectionId, one]) => cards.issue(collectionId, { print: one, at }).tokenId,
  );
}
