import { TavioArtistCategory } from '@/constants/enumerations';
import { VosselBand, type BandedVossel } from './VosselBand';
import { VosselInfoLayout } from './VosselInfoLayout';
import { VosselNumberText } from './VosselNumberText';

interface VosselInfoProps {
  vossel: BandedVossel;
  scale: number;
  isFront: boolean;
}

export function CategoryAVosselInfo({ vossel, scale, isFront }: VosselInfoProps) {
  return (
    <VosselInfoLayout scale={scale} isFront={isFront}>
      <VosselNumberText vossel={vossel} scale={scale} />
    </VosselInfoLayout>
  );
}

interface BandedVosselInfoProps extends VosselInfoProps {
  isBandActive: boolean;
}

/** On the front the number stands on the band alone. */
export function CategoryBVosselInfo({ isBandActive, ...info }: BandedVosselInfoProps) {
  if (!info.isFront) return <CategoryAVosselInfo {...info} />;
  return isBandActive && <VosselBand vossel={info.vossel} scale={info.scale} />;
}

/** What the category of the card's artist has printed over the art; nothing without a category. */
export function VosselInfo({ isBandActive, ...info }: BandedVosselInfoProps) {
  switch (info.vossel.artist?.category) {
    case TavioArtistCategory.A:
      return <CategoryAVosselInfo {...info} />;
    case TavioArtistCategory.B:
      return <CategoryBVosselInfo {...info} isBandActive={isBandActive} />;
    default:
      return null;
  }
}
