import { circle, drawIcon } from './drawIcon';

// The large marks of pages that report how something went.
export const WarningMark = drawIcon({
  grid: 80,
  lineWidth: 5,
  line: 'M35.2 15.800L9.3 60.700C7.2 64.4 9.8 69 14.1 69H65.900C70.2 69 72.8 64.4 70.7 60.700L44.8 15.800C42.7 12.1 37.3 12.1 35.2 15.800ZM40 32V47',
  solid: circle(40, 57.2, 3.4),
});
export const SuccessMark = drawIcon({
  grid: 80,
  lineWidth: 5,
  line: `${circle(40, 40, 30)}M27 41L36 50L54 31`,
});
export const FailureMark = drawIcon({
  grid: 80,
  lineWidth: 5,
  line: `${circle(40, 40, 30)}M30 30L50 50M50 30L30 50`,
});
