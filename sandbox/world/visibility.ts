import type { World } from '.';
import type { UserProfileVisibility } from '@/domain/user';
import { ApiError } from '../http/errors';
import type { ApiRequest } from '../http/router';
import { requireArtist, type ArtistGroup } from './artists';
import type { Person } from './people';

const ALL_VISIBLE: UserProfileVisibility = {
  activity: true,
  favoritedVossel: true,
  overview: true,
  connectedChannel: true,
  badge: true,
  ranking: true,
  vosselStatistics: true,
};

/** What somebody shows of themselves to the other fans of an artist. */
export const visibilityOf = (person: Person, artist: ArtistGroup): UserProfileVisibility =>
  person.visibility[artist.id] ?? ALL_VISIBLE;

/** Whom a request asks about, and within which artist. What they hide is refused to everybody else. */
export function requireShown(
  { people }: Pick<World, 'people'>,
  { person: viewer, query }: ApiRequest,
  part: keyof UserProfileVisibility,
): { person: Person; artist: ArtistGroup } {
  const artist = requireArtist(query.get('artistId'));
  const id = query.get('userId');
  const person = id === null ? viewer : people.byId(Number(id));
  if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
  if (person !== viewer && !visibilityOf(person, artist)[part]) {
    throw new ApiError(403, 'FORBIDDEN');
  }
  return { person, artist };
}
