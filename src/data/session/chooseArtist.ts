import type { Artist } from '@/domain/artist';
import type { Me } from '@/domain/user';

/** The artist that a returning user finds the app in: last viewed, first followed, first listed. */
export function chooseArtist(
  { lastViewedArtist, followingArtists }: Me,
  artists: Artist[],
): string {
  const lastViewed = artists.find(
    ({ name }) => name.toLowerCase() === lastViewedArtist?.toLowerCase(),
  );
  const chosen = lastViewed ?? followingArtists[0] ?? artists[0];
  if (!chosen) throw new Error('There is no artist to select');
  return chosen.name;
}
