import type { World } from '..';
import { grids as plans } from '../gridPlans';
import { ownedCards } from '../ownedCards';

/** The fan has completed one grid before the sandbox starts. */
export function completeFirstGrids(
  world: Pick<World, 'people' | 'cards' | 'chain' | 'grids'>,
): void {
  const fan = world.people.byEmail('fan@tavio.test')!;
  const grid = plans.find(
    ({ edition, member }) => edition.season === 'Aurora02' && member?.name === 'Mireth',
  )!;
  const own = ownedCards(world, fan, 'vellora');
  const used = grid.slots.map(({ fitting }) =>
    own.find(({ collection }) => fitting.includes(collection))!,
  );
  world.grids.add(fan, grid, used, used.at(-1)!.receivedAt).isClaimed = true;
}
