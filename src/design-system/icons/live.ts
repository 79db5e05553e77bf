import { circle, drawIcon } from './drawIcon';

// Broadcasts, replays and the rooms of members.

const bubble =
  'M12 4.200C16.900 4.200 20.500 7.300 20.500 11.500C20.500 15.700 16.900 18.800 12 18.800C11.200 18.800 10.400 18.700 9.700 18.600L5.700 20.500L6 16.900C4.400 15.600 3.500 13.700 3.500 11.500C3.500 7.300 7.100 4.200 12 4.200Z';
export const ChatOnIcon = drawIcon({
  line: bubble,
  solid: `${circle(8.3, 11.5, 1.15)}${circle(12, 11.5, 1.15)}${circle(15.7, 11.5, 1.15)}`,
});
/** The same bubble, struck through. */
export const ChatOffIcon = drawIcon({
  line: 'M8.300 4.900C9.400 4.450 10.700 4.200 12 4.200C16.900 4.200 20.500 7.300 20.500 11.500C20.500 13.200 19.900 14.700 18.900 15.900M16.400 17.800C15.100 18.450 13.600 18.800 12 18.800C11.200 18.800 10.400 18.700 9.700 18.600L5.700 20.500L6 16.900C4.400 15.600 3.500 13.700 3.500 11.500C3.500 9.700 4.150 8.100 5.300 6.850M4 4L20 20',
});

const heart =
  'M12 20C8.500 17.900 3.600 14 3.600 9.500C3.600 6.700 5.700 4.700 8.200 4.700C9.800 4.700 11.200 5.500 12 6.800C12.800 5.500 14.200 4.700 15.800 4.700C18.300 4.700 20.400 6.700 20.400 9.500C20.400 14 15.500 17.900 12 20Z';
export const HeartIcon = drawIcon({ line: heart });
export const HeartFilledIcon = drawIcon({ line: heart, solid: heart });

// How a broadcast was.
export const SatisfiedIcon = drawIcon({
  grid: 40,
  lineWidth: 2.8,
  line: `${circle(20, 20, 16)}M12 16.800C13 14.600 15.800 14.600 16.800 16.800M23.200 16.800C24.200 14.600 27 14.600 28 16.800`,
  solid:
    'M11.800 22.300H28.200C28.200 27 24.600 30.600 20 30.600C15.400 30.600 11.800 27 11.800 22.300Z',
});
export const DissatisfiedIcon = drawIcon({
  grid: 40,
  lineWidth: 2.8,
  line: `${circle(20, 20, 16)}M13.600 28.200C14.900 25.600 17.300 24.300 20 24.300C22.700 24.300 25.100 25.600 26.400 28.200M11.600 14.400L16.200 12.400M28.400 14.400L23.800 12.400`,
  solid: circle(14.6, 18.4, 2) + circle(25.4, 18.4, 2),
});

/** Out through a door. */
export const LeaveIcon = drawIcon({
  line: 'M13.500 4H7A2.500 2.500 0 0 0 4.500 6.500V17.500A2.500 2.500 0 0 0 7 20H13.500M10 12H20M16.200 8L20.200 12L16.200 16',
});

/** Stands for somebody without a picture; it fills a round frame. */
export const DefaultPortraitIcon = drawIcon({
  solid: `${circle(12, 12, 12)}M12 5.800A3.700 3.700 0 1 0 12 13.200A3.700 3.700 0 1 0 12 5.800ZM12 14.800C8.400 14.800 5.700 16.500 4.900 19.300A10.200 10.200 0 0 0 19.100 19.300C18.300 16.500 15.600 14.800 12 14.800Z`,
});
/** A place in the membership that nobody has yet. */
export const FreeSlotIcon = drawIcon({
  line: `M10.500 12.800A3.900 3.900 0 1 1 14 8M3.600 19.800C4.300 17 6.900 15.400 10.500 15.400C11.500 15.400 12.400 15.500 13.200 15.800M17.800 12.500V19.500M14.300 16H21.300`,
});
