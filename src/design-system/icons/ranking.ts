import { circle, drawIcon } from './drawIcon';

// Where somebody stands: above the fan, in the fan's own place, or below.
export const RankAboveIcon = drawIcon({
  solid:
    'M10.8 7.700A1.5 1.5 0 0 1 13.2 7.700L18.2 14.600A1.5 1.5 0 0 1 17 17H7A1.5 1.5 0 0 1 5.8 14.600Z',
});
export const CurrentRankIcon = drawIcon({
  line: circle(12, 12, 7),
  solid: circle(12, 12, 3.4),
});
export const RankBelowIcon = drawIcon({
  solid:
    'M10.8 16.300A1.5 1.5 0 0 0 13.2 16.300L18.2 9.400A1.5 1.5 0 0 0 17 7H7A1.5 1.5 0 0 0 5.8 9.400Z',
});
