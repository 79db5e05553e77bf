import { Extrapolation, interpolate } from 'react-native-reanimated';
import { heightRatioForVossel } from '@/design-system/tokens';

/** Where a view lies in the window. */
export interface WindowLayout {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

/** A card's place; its height follows from its width. */
interface CardBox {
  left: number;
  top: number;
  width: number;
}

/** A flight's progress: the card has appeared at 1, lies in its slot from 2 on, and is gone at 4. */
export const APPEARED = 1;
export const LANDED = 2;
export const GONE = 4;

/** Large, in the middle of the window. */
export function getStartBox(window: { width: number; height: number }): CardBox {
  const width = Math.min(300, window.width - 152);
  return {
    left: (window.width - width) / 2,
    top: (window.height - width * heightRatioForVossel) / 2,
    width,
  };
}

/** Within the slot's edge. */
export const getEndBox = ({ pageX, pageY, width }: WindowLayout): CardBox => ({
  left: pageX + 1,
  top: pageY + 1,
  width: width - 1,
});

function along(progress: number, points: number[], values: number[]): number {
  'worklet';
  return interpolate(progress, points, values, Extrapolation.CLAMP);
}

/** How far the card has come from its start to its slot, from 0 to 1. */
export function getMoved(progress: number): number {
  'worklet';
  return along(progress, [1, 2], [0, 1]);
}

/** What carries a card that is drawn in its start box to where it is now. */
export function getCardMotion(progress: number, start: CardBox, end: CardBox) {
  'worklet';
  const moved = getMoved(progress);
  const growth = (moved * (end.width - start.width)) / 2;
  return {
    opacity: along(progress, [0, 1, 3, 4], [0, 1, 1, 0]),
    // A view is scaled about its middle.
    translateX: moved * (end.left - start.left) + growth,
    translateY: moved * (end.top - start.top) + growth * heightRatioForVossel,
    scale:
      (1 + (2 * growth) / start.width) *
      along(progress, [0, 0.8, 1, 2, 2.5, 3], [0.6, 1.05, 1, 1, 1.05, 1]),
  };
}

export function getGlowOpacity(progress: number): number {
  'worklet';
  return along(progress, [0, 1, 3, 4], [0, 0.5, 0.5, 0]);
}

/** The burst of light around the slot in which the card lands. */
export function getBurst(progress: number) {
  'worklet';
  return {
    opacity: along(progress, [0, 1.9, 2, 3, 4], [0, 0, 1, 1, 0]),
    scale: along(progress, [2.5, 3, 4], [1.15, 1.3, 1.6]),
  };
}

/** A flight that keeps touches from the page dims it from the start, another one as the card lands. */
export function getDimOpacity(progress: number, coversPage: boolean): number {
  'worklet';
  return coversPage
    ? along(progress, [3, 4], [1, 0])
    : along(progress, [0, 2.5, 3, 4], [0, 0, 1, 0]);
}
