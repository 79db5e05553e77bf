import { box, circle, drawIcon } from './drawIcon';

// Seen at 12 by 12 on a small disc, so they are drawn on that grid with few and strong shapes.
const small = (line: string, solid?: string) => drawIcon({ grid: 12, lineWidth: 1.2, line, solid });

export const CardGuideIcon = small(
  box(2.6, 1.3, 6.8, 9.4, 1.5),
  circle(6, 5, 1.3) + 'M4 8.800C4 7.6 4.9 6.9 6 6.900S8 7.6 8 8.800Z',
);
const star = 'M6 1.6L7.35 4.4L10.4 4.8L8.2 6.95L8.75 10L6 8.55L3.25 10L3.8 6.95L1.6 4.8L4.65 4.4Z';
export const StarGuideIcon = small(star, star);
export const CameraGuideIcon = small(
  `M1.2 4.600A1.3 1.3 0 0 1 2.5 3.300H3.400L4.3 2H7.700L8.6 3.300H9.500A1.3 1.3 0 0 1 10.8 4.600V8.700A1.3 1.3 0 0 1 9.5 10H2.500A1.3 1.3 0 0 1 1.2 8.700Z`,
  circle(6, 6.5, 1.7),
);
export const SaveGuideIcon = small('M6 1.500V7.200M3.5 4.900L6 7.400L8.5 4.900M2 10.300H10');
export const PinGuideIcon = small('M4 1.300H8L7.6 4.600L9.5 6.900H2.500L4.4 4.600ZM6 7.200V10.8');
export const PhoneGuideIcon = small(box(3, 1, 6, 10, 1.5) + 'M5.5 9H6.5');
export const VoteGuideIcon = small(
  'M3.4 4.600H2.600A1.2 1.2 0 0 0 1.4 5.800V9.300A1.2 1.2 0 0 0 2.6 10.500H9.400A1.2 1.2 0 0 0 10.6 9.300V5.800A1.2 1.2 0 0 0 9.4 4.600H8.600M4 4.300L5.5 5.800L8.3 2.200M3.5 7.800H8.5',
);
export const CoinGuideIcon = small(circle(6, 6, 4.7), 'M6 3.600L8.4 6L6 8.400L3.6 6Z');
export const PostGuideIcon = small(
  'M1.3 3.300A1.5 1.5 0 0 1 2.8 1.800H9.200A1.5 1.5 0 0 1 10.7 3.300V6.900A1.5 1.5 0 0 1 9.2 8.400H5.600L3.3 10.500V8.400H2.800A1.5 1.5 0 0 1 1.3 6.900ZM3.8 5.100H8.2',
);
export const TicketGuideIcon = small(
  'M1.2 3.800A1 1 0 0 1 2.2 2.800H9.800A1 1 0 0 1 10.8 3.800V4.900A1.1 1.1 0 0 0 10.8 7.100V8.200A1 1 0 0 1 9.8 9.200H2.200A1 1 0 0 1 1.2 8.200V7.100A1.1 1.1 0 0 0 1.2 4.900ZM7.4 4.800V7.2',
);
export const PhotoGuideIcon = small(
  box(1.3, 1.3, 9.4, 9.4, 2.3),
  'M6 8.700C4.7 7.9 3.4 6.8 3.4 5.400C3.4 4.5 4.1 3.9 4.8 3.900C5.3 3.9 5.7 4.1 6 4.500C6.3 4.1 6.7 3.9 7.2 3.900C7.9 3.9 8.6 4.5 8.6 5.400C8.6 6.8 7.3 7.9 6 8.700Z',
);
export const ArchiveGuideIcon = small(
  'M1.3 1.900H10.700V4.300H1.300ZM2.1 4.600V9A1.3 1.3 0 0 0 3.4 10.300H8.600A1.3 1.3 0 0 0 9.9 9V4.600M4.9 6.700H7.1',
);
export const GridGuideIcon = small(
  '',
  box(1.3, 1.3, 4.1, 4.1, 1) +
    box(6.6, 1.3, 4.1, 4.1, 1) +
    box(1.3, 6.6, 4.1, 4.1, 1) +
    box(6.6, 6.6, 4.1, 4.1, 1),
);
export const SeasonGuideIcon = small(circle(6, 6, 4.7) + 'M6 3.300V6L7.9 7.2');
