import type { ZoomReport } from './touches';

/** How a picture is drawn: scaled about the middle of its page, then shifted by points of the screen. */
export type Zoom = { scale: number; x: number; y: number };

export interface Size {
  width: number;
  height: number;
}

const GREATEST_SCALE = 3;
const DOUBLE_TAP_SCALE = 2;
/** A double tap takes back a greater zoom than this, and adds to a smaller one. */
const CLEARLY_ZOOMED = 1.63;

export const FULL_SIZE: Zoom = { scale: 1, x: 0, y: 0 };

const clamp = (value: number, least: number, greatest: number) => {
  'worklet';
  return Math.min(Math.max(value, least), greatest);
};

/** The zoom under moving fingers. A drag at full size leaves the picture to the pager: undefined. */
export function zoomBy(zoom: Zoom, report: ZoomReport, viewport: Size): Zoom | undefined {
  'worklet';
  const { scaleChange, focalX, focalY, translateX, translateY } = report;
  if (zoom.scale === 1 && scaleChange === 1) return undefined;
  return {
    scale: zoom.scale * scaleChange,
    x: zoom.x + translateX - (scaleChange - 1) * (focalX - viewport.width / 2),
    y: zoom.y + translateY - (scaleChange - 1) * (focalY - viewport.height / 2),
  };
}

/** Where a zoom comes to rest: within its bounds, and without a gap that the picture could fill. */
export function restingZoom(zoom: Zoom, viewport: Size, aspectRatio: number): Zoom {
  'worklet';
  const scale = clamp(zoom.scale, 1, GREATEST_SCALE);
  const isWide = aspectRatio > viewport.width / viewport.height;
  const width = isWide ? viewport.width : viewport.height * aspectRatio;
  const height = isWide ? viewport.width / aspectRatio : viewport.height;
  const limitX = Math.max((width * scale - viewport.width) / 2, 0);
  const limitY = Math.max((height * scale - viewport.height) / 2, 0);
  return { scale, x: clamp(zoom.x, -limitX, limitX), y: clamp(zoom.y, -limitY, limitY) };
}

export function zoomAfterDoubleTap(zoom: Zoom): Zoom {
  'worklet';
  return zoom.scale > CLEARLY_ZOOMED ? FULL_SIZE : { ...zoom, scale: DOUBLE_TAP_SCALE };
}
