import { collectionById } from '../cards';
import { ownedCards, type Holdings } from '../ownedCards';
import type { People } from '../people';
import type { Pins } from '../pins';
import { fans } from './fans';

const PINNED = [
  'vellora-aurora02-tovelle-301d',
  'vellora-mirage01-mireth-201d',
  'vellora-mirage01-ilvane-401d',
  'vellora-mirage01-tovelle-202d',
  'vellora-aurora02-yorune-201d',
  'vellora-mirage01-ilvane-301d',
  'vellora-aurora01-senoa-401d',
  'vellora-mirage01-ilvane-201d',
];
const PAIRED = ['vellora-aurora02-yorune-101d', 'vellora-aurora02-yorune-102d'];

interface FirstWorld extends Holdings {
  people: People;
  pins: Pins;
}

/** How the fan has arranged their cards before the sandbox starts: eight pins and one pair. The other fans have only pins. */
export function arrangeFirstCards(world: FirstWorld): void {
  const fan = world.people.byEmail('fan@tavio.test')!;
  PINNED.forEach((id) => world.pins.set(fan, collectionById(id), true));
  const [one, other] = PAIRED.map((id) =>
    ownedCards(world, fan, 'vellora').find(({ collection }) => collection.collectionId === id),
  );
  world.cards.pair(one!, other!);

  // The others have pinned the rarest of theirs.
  for (const { name, follows } of fans) {
    const person = world.people.byEmail(`${name}@tavio.test`)!;
    for (const artistId of Object.keys(follows)) {
      ownedCards(world, person, artistId)
        .filter(({ collection }) => collection.vunoAmount > 1)
        .slice(0, name.length - 3)
        .forEach(({ collection }) => world.pins.set(person, collection, true));
    }
  }
}
