import { staticAsset } from '@/core/config';
import type { LiveMomentArtist } from '@/navigation/main/params/live';
import { formatDate } from '@/utils/time';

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

/** When the screenshot was taken, which its file's name tells, also once it is cropped. */
export function timestampOf(file: string): string {
  const [, time] = /live_screenshot_(\d+)/.exec(file) ?? [];
  return formatDate(new Date(time ? Number(time) : Date.now()), 'yyyy-MM-dd HH:mm:ss.SSS');
}
