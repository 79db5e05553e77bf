import { ApiError } from '../http/errors';
import type { People, Person } from './people';
import { albumCodes, albums, type Album } from './seed/albums';

/** The music albums, and whose account each printed code belongs to. */
export class Albums {
  private readonly owners = new Map<string, number>();

  constructor(people: People) {
    for (const { serial, email } of albumCodes) {
      const owner = email && people.byEmail(email);
      if (owner) this.owners.set(serial, owner.id);
    }
  }

  byId(hid: string): Album {
    const album = albums.find((one) => one.hid === hid);
    if (!album) throw new ApiError(404, 'NOT_FOUND');
    return album;
  }

  /** The album with this code, and whether it is the person's own already. */
  check(serial: string | null, person: Person): { album: Album; isOwn: boolean } {
    const code = albumCodes.find((one) => one.serial === serial);
    if (!code) throw new ApiError(404, 'NOT_FOUND');
    const owner = this.owners.get(code.serial);
    if (owner && owner !== person.id) throw new ApiError(403, 'FORBIDDEN');
    return { album: this.byId(code.album), isOwn: owner === person.id };
  }

  claim(serial: string | null, person: Person): void {
    if (this.check(serial, person).isOwn) throw new ApiError(403, 'FORBIDDEN');
    this.owners.set(serial!, person.id);
  }

  /** What the person has registered: the album's codes by its id. */
  of(person: Person): Map<string, string[]> {
    const own = new Map<string, string[]>();
    for (const { serial, album } of albumCodes) {
      if (this.owners.get(serial) === person.id)
        own.set(album, [...(own.get(album) ?? []), serial]);
    }
    return own;
  }
}
