import { useQuery } from '@tanstack/react-query';
import { SvgXml } from 'react-native-svg';
import { HostConfig } from '@/core/config';

interface ArtistMarkProps {
  kind: 'mark' | 'vuno-mark';
  artistId: string;
  /** Without it the drawing has its own size. */
  size?: number;
  color?: string;
}

async function readDrawing(address: string): Promise<string> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`${response.status} for ${address}`);
  return response.text();
}

/** A drawing of the artist's own, kept once it was read: every screen's bar shows it at once. */
export function ArtistMark({ kind, artistId, size, color }: ArtistMarkProps) {
  const address = `${HostConfig.STATIC_ASSET_URL}/assets/${kind}-${artistId}.svg`;
  const { data } = useQuery({
    queryKey: ['artist-mark', address],
    queryFn: () => readDrawing(address),
    enabled: artistId !== '',
    staleTime: Infinity,
    gcTime: Infinity,
  });
  if (!data) return null;
  return (
    <SvgXml aria-hidden xml={data} color={color} {...(size && { width: size, height: size })} />
  );
}
