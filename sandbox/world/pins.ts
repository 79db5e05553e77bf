import type { Clock } from './clock';
import type { CardCollection } from './cards';
import type { Person } from './people';

/** A tenth pin drops the oldest. */
const MAX_PINS = 9;

/** Which collections people have pinned, for each artist. */
export class Pins {
  /** When each collection was pinned, oldest first. */
  private readonly byPerson = new Map<string, Map<string, string>>();

  constructor(private readonly clock: Clock) {}

  of(person: Person, artistId: string): ReadonlyMap<string, string> {
    return this.byPerson.get(`${person.id}/${artistId}`) ?? new Map<string, string>();
  }

  set(person: Person, { artist, collectionId }: CardCollection, isPinned: boolean): void {
    const pins = new Map(this.of(person, artist.name));
    if (!isPinned) pins.delete(collectionId);
    else if (!pins.has(collectionId)) pins.set(collectionId, this.clock.iso());
    const kept = [...pins].slice(-MAX_PINS);
    this.byPerson.set(`${person.id}/${artist.name}`, new Map(kept));
  }
}
