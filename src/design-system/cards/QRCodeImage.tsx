/*
 * Lays a picture, picked by the artist's name, over a card's back.
 */
import { staticAsset } from '@/core/config';
import { Picture } from '../components/images';

interface QRCodeImageProps {
  scale: number;
  artistName: string;
}

/**
 * In the design's units. At a scale of 0.5 the picture is 42.5 wide, 72 from the left and 141.5
 * from the top.
 */
const SIDE = 85;
const PLACE = { left: 144, top: 283 };

/** The mark of the card's artist on the back. */
export function QRCodeImage({ scale, artistName }: QRCodeImageProps) {
  return (
    <Picture
      source={staticAsset(`QR-pseudo-${artistName}.png`)}
      accessibilityLabel=""
      style={{
        position: 'absolute',
        left: PLACE.left * scale,
        top: PLACE.top * scale,
        width: SIDE * scale,
        height: SIDE * scale,
      }}
    />
  );
}
