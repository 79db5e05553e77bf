import type { TavioArtistCategory } from '@/constants/enumerations';
import type { SnsAccount, SnsPlatform } from '@/domain/artist/records';
import { ApiError } from '../http/errors';

// The artist groups of the sandbox. Every name here is invented. Pictures are paths on the sandbox's
// own address.

export interface ArtistMember {
  id: number;
  name: string;
  /** Picture for round frames. */
  profileImage: string;
  colour: string;
}

export interface Season {
  /** Letters, then a number: the app groups seasons by the letters. */
  title: string;
  startDate: string;
  endDate: string;
  primaryColor: string;
  spinable: boolean;
}

export interface ArtistGroup {
  /** Also the artist's `name` in every record that the app reads. */
  id: string;
  title: string;
  category: TavioArtistCategory;
  wasReleased: boolean;
  fandomName: string;
  /** Id of the artist's token within the token contract. */
  vunoTokenId: number;
  logoImage: string;
  primaryImage: string;
  /** Colour of the artist's stage. */
  colour: string;
  members: readonly ArtistMember[];
  /** Oldest first; the last one is running. */
  seasons: readonly Season[];
  /** Card classes of the artist, as its filter lists them. */
  classes: readonly string[];
  snsLink: Partial<Record<SnsPlatform, SnsAccount>>;
}

type Draft = Omit<ArtistGroup, 'members' | 'logoImage' | 'primaryImage' | 'snsLink'> & {
  members: readonly (readonly [name: string, colour: string])[];
  /** Where the artist has an account; left out, everywhere. */
  networks?: readonly SnsPlatform[];
};

const everyNetwork = ['instagram', 'youtube', 'twitter', 'discord', 'tiktok'] as const;

function group(number: number, { networks = everyNetwork, ...draft }: Draft): ArtistGroup {
  const { id, title } = draft;
  const accountOn = (network: SnsPlatform): SnsAccount => ({
    name: `${title} official`,
    address: `https://example.com/${network === 'twitter' ? 'x' : network}/${id}`,
  });
  return {
    ...draft,
    logoImage: `/assets/logo-image-${id}.png`,
    primaryImage: `/assets/group-${id}.webp`,
    members: draft.members.map(([name, colour], index) => ({
      id: number * 10 + index + 1,
      name,
      colour,
      profileImage: `/assets/member-${id}-${name.toLowerCase()}.webp`,
    })),
    snsLink: Object.fromEntries(networks.map((network) => [network, accountOn(network)])),
  };
}

/** In the order that the app keeps: the first is the one shown to a person who has chosen none. */
export const artists: readonly ArtistGroup[] = [
  group(1, {
    id: 'vellora',
    title: 'Vellora',
    category: 'A',
    wasReleased: true,
    fandomName: 'Lorelight',
    vunoTokenId: 1,
    colour: '#8f6bff',
    members: [
      ['Ilvane', '#b79cff'],
      ['Tovelle', '#7fd6ff'],
      ['Mireth', '#ff9ac2'],
      ['Senoa', '#ffd27a'],
      ['Yorune', '#8ff0c8'],
    ],
    seasons: [
      {
        title: 'Aurora01',
        startDate: '2025-03-03T03:00:00Z',
        endDate: '2025-11-30T15:00:00Z',
        primaryColor: '#7fa8ff',
        spinable: true,
      },
      {
        title: 'Aurora02',
        startDate: '2025-12-01T03:00:00Z',
        endDate: '2026-07-31T15:00:00Z',
        primaryColor: '#ff8fc7',
        spinable: true,
      },
      {
        title: 'Mirage01',
        startDate: '2026-08-01T03:00:00Z',
        endDate: '2036-07-31T15:00:00Z',
        primaryColor: '#a684ff',
        spinable: true,
      },
    ],
    classes: ['First', 'Premier', 'Special', 'Motion'],
  }),
  group(2, {
    id: 'ondrel',
    title: 'Ondrel',
    category: 'B',
    wasReleased: true,
    fandomName: 'Undertow',
    vunoTokenId: 2,
    colour: '#2f7bff',
    members: [
      ['Caswen', '#6fb2ff'],
      ['Tevrin', '#ff8a5c'],
      ['Oskell', '#9fe870'],
      ['Rhovan', '#d59bff'],
      ['Kestan', '#39c8c0'],
    ],
    seasons: [
      {
        title: 'Harbor01',
        startDate: '2025-09-01T03:00:00Z',
        endDate: '2026-06-30T15:00:00Z',
        primaryColor: '#3f8cff',
        spinable: true,
      },
      {
        title: 'Harbor02',
        startDate: '2026-07-01T03:00:00Z',
        endDate: '2036-06-30T15:00:00Z',
        primaryColor: '#ff6a4d',
        spinable: false,
      },
    ],
    classes: ['Basic', 'Special', 'Motion'],
  }),
  group(3, {
    id: 'pyxane',
    title: 'Pyxane',
    category: 'A',
    wasReleased: true,
    fandomName: 'Northbound',
    vunoTokenId: 3,
    colour: '#ff3d7f',
    networks: ['instagram', 'youtube'],
    members: [
      ['Zelmy', '#ff6f9f'],
      ['Korva', '#c3ff5c'],
      ['Fenniko', '#ffb13d'],
      ['Orsabel', '#6ff2ff'],
    ],
    seasons: [
      {
        title: 'Static01',
        startDate: '2026-01-12T03:00:00Z',
        endDate: '2026-09-30T15:00:00Z',
        primaryColor: '#ff3d7f',
        spinable: true,
      },
      {
        title: 'Static02',
        startDate: '2026-10-01T03:00:00Z',
        endDate: '2036-09-30T15:00:00Z',
        primaryColor: '#b6ff3d',
        spinable: true,
      },
    ],
    classes: ['First', 'Premier', 'Special', 'Motion'],
  }),
];

export const artistById = (id: string) => artists.find((artist) => artist.id === id);

/** The artist that a request names; the request is refused when there is none. */
export function requireArtist(id: unknown): ArtistGroup {
  const artist = artistById(String(id));
  if (!artist) throw new ApiError(404, 'ARTIST_NOT_FOUND');
  return artist;
}
