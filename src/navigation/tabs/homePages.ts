import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { lazyAgain } from '@/utils/lazyAgain';
import type { HomeTabParamList } from '../main/params/tabs';

/** The pages of Home, in the order of its tabs. Each loads on its first visit. */
export const homePages: {
  readonly [Name in keyof HomeTabParamList]: ComponentType<
    BottomTabScreenProps<HomeTabParamList, Name>
  >;
} = {
  Start: lazyAgain(() => import('@/container/startChallenge/AttendanceGridOnboardingScreen')),
  Main: lazyAgain(() => import('@/container/news/main/MainTabScreen')),
  Grid: lazyAgain(() => import('@/container/grids/tab/Challenge')),
  Solvane: lazyAgain(() => import('@/container/votes/tab/SolvaneHome')),
};
