import type { Artist } from '@/domain/artist';
import type { FollowingArtist } from '@/domain/user';
import { ArtistStore } from '@/stores';
import { parseLink } from './parseLink';
import { TAVIO_URI_SCHEME } from './vocabulary';

export interface ArtistChoice {
  selectedArtistName?: string;
  /** The link without its artist. */
  screenPath: string;
  isReleasedArtist?: boolean;
}

/** A link may begin with an artist whom the user follows: tavio://vellora/shop. */
export function handleArtistHostname(
  link: string,
  followedArtists: readonly Pick<FollowingArtist, 'name'>[],
  artistList: readonly Pick<Artist, 'name' | 'wasReleased'>[],
): ArtistChoice {
  const { host, text } = parseLink(link);
  const isNamed = (artist: { name: string }) => artist.name.toLowerCase() === host;

  if (!followedArtists.some(isNamed)) {
    const current = ArtistStore.getState().currentArtistInfo;
    return {
      selectedArtistName: current?.name,
      screenPath: link,
      isReleasedArtist: current?.wasReleased ?? false,
    };
  }

  const artist = artistList.find(isNamed);
  const afterArtist = text.slice(TAVIO_URI_SCHEME.length + host.length + 1);
  return {
    selectedArtistName: artist?.name,
    screenPath: `${TAVIO_URI_SCHEME}${afterArtist}`,
    isReleasedArtist: artist?.wasReleased,
  };
}
