import { circle, drawIcon } from './drawIcon';

/** An arrow cut out of a disc. */
export const ChatSendIcon = drawIcon({
  grid: 28,
  solid: `${circle(14, 14, 12)}M14 7.600L20 13.600L18.3 15.300L15.2 12.200V20.400H12.800V12.200L9.7 15.300L8 13.600Z`,
});
export const ModeratorIcon = drawIcon({
  line: 'M12 3.500L19 6V11.500C19 15.700 16.200 18.900 12 20.500C7.800 18.900 5 15.700 5 11.500V6ZM9 11.900L11.200 14.100L15.2 9.900',
});
export const ArrowDownIcon = drawIcon({ line: 'M12 5V18.500M6 12.700L12 18.700L18 12.7' });
