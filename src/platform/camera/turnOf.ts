import type { CameraFacing } from './contract';

export interface UnprocessedPhoto {
  /** Of the pixels, before anybody has turned them. */
  width: number;
  height: number;
  /** The tag that tells viewers how to turn them. */
  orientation?: number;
}

/**
 * By how many degrees a photo is to be turned clockwise, after its tag has been followed. It is wide when
 * the phone was held on its side, while the preview stayed upright with the app.
 */
export function turnOf(
  { width, height, orientation = 1 }: UnprocessedPhoto,
  facing: CameraFacing,
): number {
  const isTurnedByTag = orientation >= 5;
  const isWide = isTurnedByTag ? height > width : width > height;
  if (!isWide) return 0;
  const turn = orientation === 3 ? -90 : 90;
  // Seen from the front, the phone leans the other way.
  return facing === 'back' ? turn : -turn;
}
