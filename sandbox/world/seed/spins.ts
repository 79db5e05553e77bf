import { serverAccounts } from '../../chain/accounts';
import type { World } from '..';

/** In seconds. */
const HOUR = 60 * 60;

/** Free turns when the sandbox starts, and the one round that waits for its card to be picked. */
export function beginFirstSpins({
  people,
  cards,
  chain,
  spins,
  spinTickets,
}: Pick<World, 'people' | 'cards' | 'chain' | 'spins' | 'spinTickets'>): void {
  const person = (name: string) => people.byEmail(`${name}@tavio.test`)!;
  spinTickets.give(person('fan'), 'vellora', 2, 20 * HOUR);
  spinTickets.give(person('fan'), 'ondrel', 0, 8 * HOUR);
  spinTickets.give(person('collector'), 'vellora', 3);
  spinTickets.give(person('linked'), 'vellora', 0, 5 * HOUR);

  const [given] = chain.cardsOf(serverAccounts.spinPool.address);
  spins.open(person('fan'), cards.all.get(given!)!).state = 'spun';
}
