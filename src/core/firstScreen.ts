import type { ComponentType, FunctionComponent } from 'react';
import { lazyAgain } from '@/utils/lazyAgain';
import { whenIdle } from '@/utils/whenIdle';

let stand = () => {};
const firstScreen = new Promise<void>((resolve) => (stand = resolve));

/** Told by the root once it shows more than a loading view. */
export const firstScreenStands = () => stand();

/** Runs the work once the first screen stands and nothing more urgent is to do. */
export const afterFirstScreen = (work: () => void): void =>
  void firstScreen.then(() => whenIdle(work));

/**
 * A component that no start needs, but that has to be at hand soon after, with or without a network: its
 * code follows the first screen. Overlays are such, since the libraries that move them are larger than
 * all that a start needs.
 */
export function late<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): FunctionComponent<Props> {
  const follow = async () => {
    await firstScreen;
    return { default: await load() };
  };
  // Whoever has lost the network by then asks again by drawing it.
  afterFirstScreen(() => void load().catch(() => undefined));
  return lazyAgain(follow);
}
