import { heightRatioForVossel, widthRatioForVossel } from '@/design-system/tokens';

// All lengths here are in widths of the card-shaped frame, so they hold on every screen and for the picture
// that is cut out.

export interface Placement {
  translateX: number;
  translateY: number;
  scale: number;
}

export interface Box {
  width: number;
  height: number;
}

/** Width over height, as phones send their broadcasts. */
export const LIVE_SCREENSHOT_RATIO = 0.5625;

export const UNTOUCHED: Placement = { translateX: 0, translateY: 0, scale: 1 };

/** The smallest box of a screenshot's shape that covers the frame. */
export const coveringBox = (ratio: number): Box =>
  ratio < widthRatioForVossel
    ? { width: 1, height: 1 / ratio }
    : { width: heightRatioForVossel * ratio, height: heightRatioForVossel };

function within(value: number, limit: number) {
  'worklet';
  return Math.min(Math.max(value, -limit), limit);
}

/** The nearest placement in which the box, moved and then scaled about its centre, covers the frame. */
export function keepCovering({ translateX, translateY, scale }: Placement, box: Box): Placement {
  'worklet';
  const enough = Math.max(1, scale);
  return {
    translateX: within(translateX, (box.width * enough - 1) / 2),
    translateY: within(translateY, (box.height * enough - heightRatioForVossel) / 2),
    scale: enough,
  };
}
