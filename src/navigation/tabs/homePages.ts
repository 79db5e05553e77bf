import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { lazyAgain } from '@/utils/lazyAgain';
import type { HomeTabParamList } from '../main/params/tabs';

/** Stands in for the pages of features that are not there yet. */
const soon = lazyAgain(() => import('./ComingSoonPage'));

/** The pages of Home, in the order of its tabs. Each loads on its first visit. */
export const homePages: {
  readonly [Name in keyof HomeTabParamList]: ComponentType<
    BottomTabScreenProps<HomeTabParamList, Name>
  >;
} = {
  Start: lazyAgain(() => import('@/container/startChallenge/AttendanceGridOnboardingScreen')),
  Main: lazyAgain(() => import('@/container/news/main/MainTabScreen')),
  Grid: lazyAgain(() => import('@/container/grids/tab/Challenge')),
  Solvane: soon,
};
