import {
  ArchiveGuideIcon,
  CameraGuideIcon,
  CardGuideIcon,
  CoinGuideIcon,
  GridGuideIcon,
  PhoneGuideIcon,
  PhotoGuideIcon,
  PinGuideIcon,
  PostGuideIcon,
  SaveGuideIcon,
  SeasonGuideIcon,
  StarGuideIcon,
  TicketGuideIcon,
  VoteGuideIcon,
  type IconComponent,
} from '@/design-system/icons';

/** What stands before the two lines that explain a mission, by its number. */
export const guideIcons: Partial<Record<number, [IconComponent, IconComponent]>> = {
  1: [CardGuideIcon, StarGuideIcon],
  2: [CameraGuideIcon, SaveGuideIcon],
  3: [CardGuideIcon, StarGuideIcon],
  4: [PinGuideIcon, PhoneGuideIcon],
  5: [VoteGuideIcon, CoinGuideIcon],
  6: [PostGuideIcon, TicketGuideIcon],
  7: [PhotoGuideIcon, ArchiveGuideIcon],
  8: [GridGuideIcon, SeasonGuideIcon],
};
