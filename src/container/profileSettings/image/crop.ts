import { heightRatioForVossel } from '@/design-system/tokens';

interface Offset {
  x: number;
  y: number;
}

const GREATEST_SCALE = 2;

export const heightOfCard = (width: number) => width * heightRatioForVossel;

const clamp = (value: number, least: number, greatest: number) => {
  'worklet';
  return Math.min(Math.max(value, least), greatest);
};

/**
 * How far a card is moved that was dragged so far: the round window never looks past its edges. Unscaled,
 * the card is as wide as the window.
 */
export function offsetWithinWindow({ x, y }: Offset, scale: number, diameter: number): Offset {
  'worklet';
  const limitX = Math.max(diameter * scale - diameter, 0) / 2;
  const limitY = Math.max(diameter * heightRatioForVossel * scale - diameter, 0) / 2;
  return { x: clamp(x, -limitX, limitX), y: clamp(y, -limitY, limitY) };
}

/** The scale at which fingers leave a card. */
export function restingScale(scale: number): number {
  'worklet';
  return clamp(scale, 1, GREATEST_SCALE);
}
