import type { Artist } from '@/domain/artist';
import type { Me } from '@/domain/user';

/** The artist that a returning user finds the app in: last viewed, else the first. */
export function chooseArtist(
  { lastViewedArtist, followingArtists }: Me,
  artists: Artist[],
): string {
  // Only who follows nobody may have viewed one whom they don't follow.
  const candidates = followingArtists.length > 0 ? followingArtists : artists;
  const lastViewed = candidates.find(
    ({ name }) => name.toLowerCase() === lastViewedArtist?.toLowerCase(),
  );
  const chosen = lastViewed ?? candidates[0];
  if (!chosen) throw new Error('There is no artist to select');
  return chosen.name;
}
