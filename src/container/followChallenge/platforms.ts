import { assets } from '@/design-system/assets';
import type { SnsPlatform } from '@/domain/artist';

interface FollowPlatform {
  /** Names the challenge's stage and the artist's link. */
  name: SnsPlatform;
  /** Names it in events. */
  number: number;
  icon: number;
  /** Key of its label. */
  label: string;
  /** Keys of what its button offers, and says afterwards. */
  follow: string;
  following: string;
}

const FOLLOW = {
  follow: 'CHALLENGE_DETAILED_BTN_FOLLOW',
  following: 'CHALLENGE_DETAILED_BTN_FOLLOWING',
};
const SUBSCRIBE = {
  follow: 'CHALLENGE_DETAILED_BTN_SUBSCRIBE',
  following: 'CHALLENGE_DETAILED_BTN_SUBSCRIBING',
};

/** In the order of their rows. */
export const FOLLOW_PLATFORMS: readonly FollowPlatform[] = [
  {
    name: 'instagram',
    number: 0,
    icon: assets.ICON_SNS_INSTAGRAM,
    label: 'CHALLENGE_DETAILED_INSTA',
    ...FOLLOW,
  },
  {
    name: 'youtube',
    number: 1,
    icon: assets.ICON_SNS_YOUTUBE,
    label: 'CHALLENGE_DETAILED_YOUTUBE',
    ...SUBSCRIBE,
  },
  {
    name: 'twitter',
    number: 2,
    icon: assets.ICON_SNS_TWITTER,
    label: 'CHALLENGE_DETAILED_TWITTER',
    ...FOLLOW,
  },
  {
    name: 'discord',
    number: 3,
    icon: assets.ICON_SNS_DISCORD,
    label: 'CHALLENGE_DETAILED_DISCORD',
    ...FOLLOW,
  },
  {
    name: 'tiktok',
    number: 4,
    icon: assets.ICON_SNS_TIKTOK,
    label: 'CHALLENGE_DETAILED_TIKTOK',
    ...FOLLOW,
  },
];
