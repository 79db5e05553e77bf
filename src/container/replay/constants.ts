import { size } from '@/design-system/theme';

/** An upright video's width over its height, and the height over the width of the band that it shrinks to. */
export const LIVE_VIDEO_RATIO = 9 / 16;

/** How high the video is while the sheet is open, on a screen of this height. */
export const bandHeightOf = (height: number) =>
  Math.min(height * LIVE_VIDEO_RATIO, size.TAVIO_MAX_WIDTH) * LIVE_VIDEO_RATIO;
