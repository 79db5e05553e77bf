import type { TavioArtistCategory } from '@/constants/enumerations';
import { staticAsset } from '@/core/config';
import { ScreenPaths, type ScreenPath } from '@/navigation/links/vocabulary';

interface Feature {
  /** What the keys of its texts have in common. */
  key: string;
  /** Cards are told apart in other words by the artists of each category. */
  isByCategory?: true;
  /** Where the button leads. */
  path: ScreenPath;
}

/** What each day introduces. */
const features: readonly Feature[] = [
  { key: 'PROOFSHOT', path: ScreenPaths.PROOFSHOTS },
  { key: 'GRID', path: ScreenPaths.GRID, isByCategory: true },
  { key: 'SOLVANE', path: ScreenPaths.SOLVANE },
  { key: 'CLASS', path: ScreenPaths.COLLECT, isByCategory: true },
  { key: 'LENTICULAR', path: ScreenPaths.VOSSEL_DETAIL },
  { key: 'SHOP', path: ScreenPaths.SHOP, isByCategory: true },
];

export interface Introduction {
  titleKey: string;
  descriptionKey: string;
  imageUrl: string;
  path: ScreenPath;
}

/** Nothing for a day that has none. */
export function introductionOf(
  day: number,
  category: TavioArtistCategory,
): Introduction | undefined {
  const feature = features[day];
  if (!feature) return undefined;
  const key = `ATTENDANCE_RESULT_ONBOARDING_${feature.key}`;
  const image = `attendance_onboarding_${day + 1}_${category}.png`;
  return {
    titleKey: `${key}_TITLE`,
    descriptionKey: `${key}_DESC${feature.isByCategory ? `_${category}` : ''}`,
    imageUrl: staticAsset(image),
    path: feature.path,
  };
}
