/** An upright video's width over its height, and the height over the width of the band that it shrinks to. */
export const LIVE_VIDEO_RATIO = 9 / 16;
