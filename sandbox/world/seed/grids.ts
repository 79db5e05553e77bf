/*
 * Deals the cards of grids that fans have already completed, and later records those grids. The
 * two steps are separate: the first issues cards and returns their ids by e-mail address, the
 * second looks for them among what each person owns, so they must have reached their owners in
 * between. Both read the same table, which keeps cards and grids in step.
 */
import { pathOf, type Cards } from '../cards';
import { DAY, type Clock } from '../clock';
import { grids as plans, type Grid } from '../gridPlans';
import type { Grids } from '../grids';
import { ownedCards, type Holdings } from '../ownedCards';
import type { People } from '../people';

/** Who has completed the running season's smallest grid, and of which members. */
const filled: readonly [name: string, artistId: string, members: readonly string[]][] = [
  ['haneul', 'vellora', ['Ilvane', 'Mireth', 'Yorune']],
  ['paperwhale', 'vellora', ['Tovelle', 'Senoa']],
  ['dalgyal', 'vellora', ['Senoa', 'Ilvane']],
  ['aurora', 'vellora', ['Yorune']],
  ['sango', 'vellora', ['Mireth']],
  ['tidepool', 'ondrel', ['Rhovan', 'Tevrin']],
  ['haneul', 'ondrel', ['Caswen']],
  ['pado', 'ondrel', ['Kestan']],
];

/**
 * The first match counts, so the order of the plans decides which of a member's grids is meant. A
 * misspelt name in the table gives undefined, and its first use fails.
 */
const gridOf = (artistId: string, name: string): Grid =>
  plans.find(({ edition, member }) => edition.artistId === artistId && member?.name === name)!;

/** The cards that lie in those grids, and those that they have given. */
export const dealGridCards = (cards: Cards, clock: Clock): [email: string, tokenIds: number[]][] =>
  filled.map(([name, artistId, members], place) => {
    const dealt = members.flatMap((member, index) => {
      const { season } = gridOf(artistId, member);
      // Spreads the grids over time: the first fan's three members lie 10, 15 and 20 days back,
      // the second fan's two 13 and 18.
      const at = clock.iso(-(10 + 3 * place + 5 * index) * DAY);
      const card = (no: string) => pathOf(artistId, season.title, member, no);
      return [
        ...['101D', '102D', '103D', '104P'].map((no) =>
          cards.issue(card(no), { boundBy: 'used-for-grid', isBought: true, at }),
        ),
        cards.issue(card('201D'), { boundBy: 'challenge-reward', at }),
      ];
    });
    return [`${name}@tavio.test`, dealt.map(({ tokenId }) => tokenId)];
  });

interface FirstWorld extends Holdings {
  people: People;
  grids: Grids;
}

/** What has been completed before the sandbox starts. The fan has one grid of an older season. */
export function completeFirstGrids(world: FirstWorld): void {
  const fan = world.people.byEmail('fan@tavio.test')!;
  // Grids that are for no single member have no name to compare and are passed over.
  const grid = plans.find(
    ({ edition, member }) => edition.season === 'Aurora02' && member?.name === 'Mireth',
  )!;
  const own = ownedCards(world, fan, 'vellora');
  // One card for each slot, in the order of the slots. The fan must own a fitting card for every
  // one of them.
  const used = grid.slots.map(({ fitting }) =>
    own.find(({ collection }) => fitting.includes(collection))!,
  );
  // The grid counts as completed when the card in its last slot was received.
  world.grids.add(fan, grid, used, used.at(-1)!.receivedAt).isClaimed = true;

  for (const [name, artistId, members] of filled) {
    const person = world.people.byEmail(`${name}@tavio.test`)!;
    // Leaves out the 201D cards dealt along with the others, since those are bound as rewards and
    // lie in no grid.
    const bound = ownedCards(world, person, artistId).filter(
      ({ boundBy }) => boundBy === 'used-for-grid',
    );
    for (const member of members) {
      // Filtering makes a new array, so reversing it leaves the list for the next member as it
      // was.
      const cards = bound.filter(({ collection }) => collection.member === member).reverse();
      // The four cards of a grid were issued with the same time, so the first of them can date it.
      const completed = world.grids.add(
        person,
        gridOf(artistId, member),
        cards,
        cards[0]!.receivedAt,
      );
      completed.isClaimed = true;
    }
  }
}
