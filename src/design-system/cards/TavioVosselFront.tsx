import type { Vossel } from '@/domain/cards';
import { VosselFace } from './VosselFace';
import { VosselInfo } from './VosselInfo';

interface TavioVosselFrontProps {
  vossel: Vossel;
  /** Called when the picture has loaded, or has failed to. */
  onLoadEnd?: () => void;
  isBandActive?: boolean;
  /** Draws the small picture in place of the large one. */
  isThumbnail?: boolean;
  isInfoVisible?: boolean;
  isMotionShow?: boolean;
}

export function TavioVosselFront({
  vossel,
  onLoadEnd,
  isBandActive = false,
  isThumbnail = false,
  isInfoVisible = true,
  isMotionShow = false,
}: TavioVosselFrontProps) {
  return (
    <VosselFace
      image={isThumbnail ? vossel.thumbnailImage : vossel.frontImage}
      label={`${vossel.member} ${vossel.collectionNo}`}
      film={isMotionShow ? vossel.frontMedia : undefined}
      onLoadEnd={onLoadEnd}
    >
      {(scale) =>
        isInfoVisible && (
          <VosselInfo vossel={vossel} scale={scale} isFront isBandActive={isBandActive} />
        )
      }
    </VosselFace>
  );
}
