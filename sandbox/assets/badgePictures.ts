import { artists, type ArtistGroup } from '../world/artists';

/** What a badge looks like. */
export type BadgeShape =
  'medal' | 'rosette' | 'lattice' | 'sun' | 'shield' | 'gem' | 'heart' | 'ticket';

export interface BadgePicture {
  name: string;
  artist: string;
  shape: BadgeShape;
  /** The colour of its enamel and ribbon: a member's, a season's or the artist's. */
  colour: string;
  /** The letter on a member's rosette. */
  letter?: string;
}

const shapes: Readonly<Record<string, readonly BadgeShape[]>> = {
  vellora: ['medal', 'lattice', 'sun', 'shield', 'heart', 'ticket'],
  ondrel: ['medal', 'ticket'],
};

function badgesOf({ id, colour, seasons, members }: ArtistGroup): BadgePicture[] {
  const badge = (name: string, look: Omit<BadgePicture, 'name' | 'artist'>): BadgePicture => ({
    name: `${id}-${name.toLowerCase()}`,
    artist: id,
    ...look,
  });
  return [
    ...(shapes[id] ?? []).map((shape) => badge(shape, { shape, colour })),
    ...(id === 'vellora' ? members : []).map((member) =>
      badge(member.name, {
        shape: 'rosette',
        colour: member.colour,
        letter: member.name.charAt(0),
      }),
    ),
    ...(id === 'vellora' ? members.slice(0, 3) : []).map((member) =>
      badge(`lattice-${member.name}`, { shape: 'lattice', colour: member.colour }),
    ),
    ...(id === 'pyxane' ? [] : seasons).map(({ title, primaryColor }) =>
      badge(title, { shape: 'gem', colour: primaryColor }),
    ),
  ];
}

export const badgePictures: readonly BadgePicture[] = artists.flatMap(badgesOf);

export const badgePicture = (name: string) => `/assets/badges/${name}.webp`;
