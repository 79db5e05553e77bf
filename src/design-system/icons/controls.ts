import { box, circle, drawIcon } from './drawIcon';

export const InfoIcon = drawIcon({
  line: `${circle(12, 12, 8.7)}M12 11.300V16`,
  solid: circle(12, 8.2, 1.15),
});
export const ResetIcon = drawIcon({
  solid: `${circle(12, 12, 9)}M8.4 9.670L10.73 12L8.4 14.330A.9.9 0 0 0 9.67 15.600L12 13.270L14.33 15.600A.9.9 0 0 0 15.6 14.330L13.27 12L15.6 9.670A.9.9 0 0 0 14.33 8.400L12 10.730L9.67 8.400A.9.9 0 0 0 8.4 9.670Z`,
});
export const RefreshIcon = drawIcon({
  line: 'M18.9 12.600A7 7 0 1 1 16.8 7L19 9.100M19 4.800V9.200H14.6',
});
export const AddIcon = drawIcon({ line: 'M12 5V19M5 12H19' });
export const SearchIcon = drawIcon({ line: `${circle(10.8, 10.8, 6.3)}M15.5 15.500L20 20` });
export const CheckIcon = drawIcon({ line: 'M5 12.600L9.8 17.200L19 7.4' });
export const CheckCircleIcon = drawIcon({ line: circle(12, 12, 8.7) });
/** Left out of a filled shape. */
const tick =
  'M7.46 11.860A.9.9 0 0 1 8.74 11.860L10.9 14.030L15.26 9.160A.9.9 0 0 1 16.6 10.360L11.6 15.940A.9.9 0 0 1 10.29 15.980L7.46 13.140A.9.9 0 0 1 7.46 11.860Z';
export const CheckedCircleIcon = drawIcon({
  solid: circle(12, 12, 9.6) + tick,
});
export const CheckboxIcon = drawIcon({ line: box(4, 4, 16, 16, 4) });
export const CheckedBoxIcon = drawIcon({
  solid: box(3.1, 3.1, 17.8, 17.8, 4.9) + tick,
});
const pinHead = 'M8.5 3.800H15.500L14.7 9.700L17.8 13.300V14.800H6.200V13.300L9.3 9.700Z';
export const PinIcon = drawIcon({ line: `${pinHead}M12 15V20.5` });
export const PinnedIcon = drawIcon({ line: `${pinHead}M12 15V20.5`, solid: pinHead });
const frontCard = box(4, 4.5, 10.5, 15, 2.5);
const cardsBehind = 'M17.3 6V18M20.2 8V16';
export const LenticularIcon = drawIcon({ line: frontCard + cardsBehind });
export const LenticularOnIcon = drawIcon({ line: frontCard + cardsBehind, solid: frontCard });
/** A card with the band of its member along one side. */
const bandedCard = `${box(5.5, 3.5, 13, 17, 2.5)}M14 3.500V20.5`;
export const BandIcon = drawIcon({ line: bandedCard });
export const BandOnIcon = drawIcon({
  line: bandedCard,
  solid: 'M14 3.500H16A2.5 2.5 0 0 1 18.5 6V18A2.5 2.5 0 0 1 16 20.500H14Z',
});
export const SendIcon = drawIcon({
  line: 'M20.3 3.700L3.8 9.300L10.8 13.200L14.7 20.200ZM10.8 13.200L20.3 3.7',
});
export const CameraIcon = drawIcon({
  line: `M3.5 9.200A2.7 2.7 0 0 1 6.2 6.500H7.200L8.7 4.300H15.300L16.8 6.500H17.800A2.7 2.7 0 0 1 20.5 9.200V16.800A2.7 2.7 0 0 1 17.8 19.500H6.200A2.7 2.7 0 0 1 3.5 16.800Z${circle(12, 12.8, 3.4)}`,
});
export const SaveIcon = drawIcon({
  line: 'M12 4V15M7.3 10.600L12 15.300L16.7 10.600M4.5 19.800H19.5',
});
/** A card that fingers move, turn and resize. */
export const MoveAndResizeIcon = drawIcon({
  line: `${box(8, 6.5, 8, 11, 1.8)}M3.5 7V3.500H7M17 20.500H20.500V17M3.7 3.700L6 6M20.3 20.300L18 18`,
});

export const PlayIcon = drawIcon({
  solid:
    'M8.2 4.900C7.3 4.4 6.2 5 6.2 6.100V17.900C6.2 19 7.3 19.6 8.2 19.100L18.6 13.200C19.5 12.7 19.5 11.3 18.6 10.800Z',
});
export const PauseIcon = drawIcon({ solid: box(6, 5, 4.2, 14, 1.4) + box(13.8, 5, 4.2, 14, 1.4) });
/** An arrow that turns once round the number of seconds. */
const ten =
  'M9.200 10.200L10.500 9.300V15M15.200 11V13.300A1.350 1.700 0 0 1 12.500 13.300V11A1.350 1.700 0 0 1 15.200 11Z';
export const SeekBackIcon = drawIcon({
  line: `M8.600 4.900A8 8 0 1 1 4.300 10M8.900 2.300L8.500 5L11.200 5.400${ten}`,
});
export const SeekForwardIcon = drawIcon({
  line: `M15.400 4.900A8 8 0 1 0 19.700 10M15.100 2.300L15.500 5L12.800 5.400${ten}`,
});
export const PreviousTrackIcon = drawIcon({
  solid: `${box(4.6, 5, 2.4, 14, 1.2)}M17.3 5.400C18.1 4.9 19.1 5.5 19.1 6.400V17.600C19.1 18.5 18.1 19.1 17.3 18.600L8.7 13C8 12.5 8 11.5 8.7 11Z`,
});
export const NextTrackIcon = drawIcon({
  solid: `${box(17, 5, 2.4, 14, 1.2)}M6.7 5.400C5.9 4.9 4.9 5.5 4.9 6.400V17.600C4.9 18.5 5.9 19.1 6.7 18.600L15.3 13C16 12.5 16 11.5 15.3 11Z`,
});

const speaker =
  'M11.5 5.200V18.800L7.3 15.300H4.500A1 1 0 0 1 3.5 14.300V9.700A1 1 0 0 1 4.5 8.700H7.300Z';
export const SoundOnIcon = drawIcon({
  line: `${speaker}M15.2 9A4.2 4.2 0 0 1 15.2 15M17.8 6.300A8 8 0 0 1 17.8 17.7`,
});
export const SoundOffIcon = drawIcon({
  line: `${speaker}M15.5 9.500L20.5 14.500M20.5 9.500L15.5 14.5`,
});
/** A loudhailer, for announcements. */
export const NoticeIcon = drawIcon({
  line: 'M4 10.200V13.800C4 14.600 4.600 15.200 5.400 15.200H8L16.800 19V5L8 8.800H5.400C4.600 8.800 4 9.400 4 10.200ZM8 15.200L9.200 19.800M19.800 10.200V13.800',
});
/** A clock whose hand has gone backwards. */
export const HistoryIcon = drawIcon({
  line: 'M4.2 8.500A8.700 8.700 0 1 1 3.300 12.500M4 4.300V8.700H8.400M12 7.500V12.200L15.200 14.2',
});
export const LockIcon = drawIcon({
  line: `${box(5, 10.5, 14, 10, 2.8)}M8 10.500V8A4 4 0 0 1 16 8V10.5`,
  solid: circle(12, 15.5, 1.5),
});
export const SettingsIcon = drawIcon({
  line: `M10.300 3.500H13.700L14.300 6.100L16.500 7.400L19 6.600L20.700 9.500L18.800 11.300V12.700L20.700 14.500L19 17.400L16.500 16.600L14.300 17.900L13.700 20.500H10.300L9.700 17.900L7.500 16.600L5 17.400L3.300 14.500L5.200 12.700V11.300L3.300 9.500L5 6.600L7.500 7.400L9.700 6.100Z${circle(12, 12, 2.8)}`,
});
const star =
  'M12 3.600L14.600 8.900L20.400 9.700L16.200 13.800L17.200 19.600L12 16.900L6.800 19.600L7.800 13.800L3.600 9.700L9.400 8.900Z';
export const StarIcon = drawIcon({ line: star });
export const StarredIcon = drawIcon({ line: star, solid: star });
