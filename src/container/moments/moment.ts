import { staticAsset } from '@/core/config';
import type { LiveMomentArtist } from '@/navigation/main/params/live';

/** In pixels, whatever phone it is made on. */
export const MOMENT_PIXELS = { width: 1083, height: 1673 };

/** In points: a view of this size holds exactly a moment's pixels. */
export const momentSize = (pixelRatio: number) => ({
  width: MOMENT_PIXELS.width / pixelRatio,
  height: MOMENT_PIXELS.height / pixelRatio,
});

/** The band of the broadcasting member. Not every member has one. */
export const bandOf = ({ artistId, memberName }: LiveMomentArtist) =>
  staticAsset(`${artistId}-${memberName}.png`.toLowerCase());
