import { staticAsset } from '@/core/config';

/** What a new fan learns first. `mainText` is the middle of the slide's text keys. */
export const onBoardingAssetList = [
  { id: 1, mainText: 'COLLECT' },
  { id: 2, mainText: 'DISCOVER' },
  { id: 3, mainText: 'VUNO' },
  { id: 4, mainText: 'VOTE' },
  { id: 5, mainText: 'FOLLOW' },
] as const;

export type OnBoardingAsset = (typeof onBoardingAssetList)[number];

export const pictureOf = ({ id }: OnBoardingAsset) =>
  staticAsset(`image-login-onboarding-${id}.png`);
