import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { lazyAgain } from '@/utils/lazyAgain';
import type { MimoraTabParamList } from '../main/params/tabs';

/** The pages of the photo feed, in the order of its tabs. Each loads on its first visit. */
export const mimoraPages: {
  readonly [Name in keyof MimoraTabParamList]: ComponentType<
    BottomTabScreenProps<MimoraTabParamList, Name>
  >;
} = {
  today: lazyAgain(() => import('@/container/photoFeed/today/MimoraMainScreen')),
  archive: lazyAgain(() => import('@/container/photoFeed/archive/MimoraCollectionScreen')),
};
