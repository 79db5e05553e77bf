import { useQuery } from '@tanstack/react-query';
import { staticAsset } from '@/core/config';

export type ArtistMarkKind = 'mark' | 'vuno-mark' | 'vossel-mark';

async function readDrawing(address: string): Promise<string> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`${response.status} for ${address}`);
  return response.text();
}

/** A drawing of the artist's own, kept once it was read: whatever shows it next has it at once. */
export function useArtistMark(kind: ArtistMarkKind, artistId: string): string | undefined {
  const address = staticAsset(`${kind}-${artistId}.svg`);
  const { data } = useQuery({
    queryKey: ['artist-mark', address],
    queryFn: () => readDrawing(address),
    enabled: artistId !== '',
    staleTime: Infinity,
    gcTime: Infinity,
  });
  return data;
}
