import { SvgXml } from 'react-native-svg';
import { useArtistMark, type ArtistMarkKind } from '../images';

interface ArtistMarkProps {
  kind: ArtistMarkKind;
  artistId: string;
  /** Without it the drawing has its own size. */
  size?: number;
  color?: string;
}

export function ArtistMark({ kind, artistId, size, color }: ArtistMarkProps) {
  const drawing = useArtistMark(kind, artistId);
  if (!drawing) return null;
  return (
    <SvgXml aria-hidden xml={drawing} color={color} {...(size && { width: size, height: size })} />
  );
}
