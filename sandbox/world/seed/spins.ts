import { serverAccounts } from '../../chain/accounts';
import type { Holdings } from '../ownedCards';
import type { People } from '../people';
import type { Spins } from '../spins';
import type { SpinTickets } from '../spinTickets';

/** In seconds. */
const HOUR = 60 * 60;

interface FirstWorld extends Holdings {
  people: People;
  spins: Spins;
  spinTickets: SpinTickets;
}

/** Free turns when the sandbox starts, and the one round that waits for its card to be picked. */
export function beginFirstSpins({ people, cards, chain, spins, spinTickets }: FirstWorld): void {
  const person = (name: string) => people.byEmail(`${name}@tavio.test`)!;
  spinTickets.give(person('fan'), 'vellora', 2, 20 * HOUR);
  spinTickets.give(person('fan'), 'ondrel', 0, 8 * HOUR);
  spinTickets.give(person('collector'), 'vellora', 3);
  spinTickets.give(person('linked'), 'vellora', 0, 5 * HOUR);

  const [given] = chain.cardsOf(serverAccounts.spinPool.address);
  spins.open(person('fan'), cards.all.get(given!)!).state = 'spun';
}
