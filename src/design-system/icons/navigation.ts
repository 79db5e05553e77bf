import { box, circle, drawIcon } from './drawIcon';

export const BackIcon = drawIcon({ line: 'M19.5 12H5M11.5 5.500L5 12L11.5 18.5' });
export const CloseIcon = drawIcon({ line: 'M6 6L18 18M18 6L6 18' });
export const ChevronRightIcon = drawIcon({ line: 'M9.5 5.500L16 12L9.5 18.5' });
export const ChevronDownIcon = drawIcon({ line: 'M5.5 9L12 15.500L18.5 9' });
export const ChevronUpIcon = drawIcon({ line: 'M5.5 15L12 8.500L18.5 15' });
export const ScrollDownIcon = drawIcon({
  line: 'M6 5.500L12 11.500L18 5.500M6 12.500L12 18.500L18 12.5',
});

const heart =
  'M12 16.700C9.9 15.4 7.6 13.4 7.6 11C7.6 9.5 8.7 8.4 10.1 8.400C10.9 8.4 11.6 8.8 12 9.400C12.4 8.8 13.1 8.4 13.9 8.400C15.3 8.4 16.4 9.5 16.4 11C16.4 13.4 14.1 15.4 12 16.700Z';

// The tabs at the bottom of the app.
export const HomeIcon = drawIcon({
  line: 'M4 11.200L10.4 5.300A2.4 2.4 0 0 1 13.6 5.300L20 11.200M5.8 9.800V17.500A2.5 2.5 0 0 0 8.3 20H15.700A2.5 2.5 0 0 0 18.2 17.500V9.800M12 15.500V20',
});
export const MimoraIcon = drawIcon({ line: box(3.6, 3.6, 16.8, 16.8, 5), solid: heart });
/** The fan's own photos. */
export const MyPhotosIcon = drawIcon({
  line: `${box(3.6, 3.6, 16.8, 16.8, 5)}${circle(12, 10, 2.6)}M7 17.600C7.8 15.5 9.7 14.6 12 14.600C14.3 14.6 16.2 15.5 17 17.6`,
});
export const CollectIcon = drawIcon({
  line: `M9.4 4.200L17.1 3.400A2 2 0 0 1 19.3 5.200L20.4 15.400A2 2 0 0 1 18.6 17.600L17.6 17.7${box(3.6, 6.6, 11, 14, 2.5)}`,
  solid: circle(9.1, 13.6, 1.6),
});
export const RoomIcon = drawIcon({
  line: 'M12 4C16.9 4 20.5 7.1 20.5 11.300C20.5 15.5 16.9 18.6 12 18.600C11.2 18.6 10.4 18.5 9.7 18.400L5.7 20.300L6 16.700C4.4 15.4 3.5 13.5 3.5 11.300C3.5 7.1 7.1 4 12 4Z',
  solid:
    'M10.4 8.700L14.6 11C14.9 11.2 14.9 11.6 14.6 11.800L10.4 14.100C10.1 14.2 9.8 14 9.8 13.700V9.100C9.8 8.8 10.1 8.6 10.4 8.700Z',
});
export const ProfileIcon = drawIcon({
  line: `${circle(12, 8, 4.2)}M4.2 20.200C4.8 16.9 8 14.9 12 14.900C16 14.9 19.2 16.9 19.8 20.2`,
});

export const QrScanIcon = drawIcon({
  line: `M4 8.500V6.500A2.5 2.5 0 0 1 6.5 4H8.500M15.5 4H17.500A2.5 2.5 0 0 1 20 6.500V8.500M20 15.500V17.500A2.5 2.5 0 0 1 17.5 20H15.500M8.5 20H6.500A2.5 2.5 0 0 1 4 17.500V15.500M7.5 12H16.5`,
});
