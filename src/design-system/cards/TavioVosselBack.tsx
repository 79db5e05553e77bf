/*
 * Composes a card's back: VosselFace loads the picture and, when loading has ended, calls the
 * function below with the scale for the number and the artist's picture.
 */
import type { Vossel } from '@/domain/cards';
import { QRCodeImage } from './QRCodeImage';
import { VosselFace } from './VosselFace';
import { VosselInfo } from './VosselInfo';

interface TavioVosselBackProps {
  vossel: Vossel;
  /** Called when the picture has loaded, or has failed to. */
  onLoadEnd?: () => void;
}

export function TavioVosselBack({ vossel, onLoadEnd }: TavioVosselBackProps) {
  // With isFront false, category B falls back to category A's layout, so isBandActive has no
  // effect here.
  return (
    <VosselFace image={vossel.backImage} label="" onLoadEnd={onLoadEnd}>
      {(scale) => (
        <>
          <VosselInfo vossel={vossel} scale={scale} isFront={false} isBandActive={false} />
          <QRCodeImage scale={scale} artistName={vossel.artists[0] ?? ''} />
        </>
      )}
    </VosselFace>
  );
}
