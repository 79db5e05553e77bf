import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import {
  CollectIcon,
  HomeIcon,
  MimoraIcon,
  ProfileIcon,
  RoomIcon,
  type IconComponent,
} from '@/design-system/icons';
import { lazyAgain } from '@/utils/lazyAgain';
import type { BottomTabParamList } from '../main/params/tabs';

export const BottomTab = {
  HOME: 'Home',
  MIMORA: 'Mimora',
  COLLECT: 'Collect',
  PROFILE: 'Profile',
  ROOM: 'Room',
} as const satisfies Record<string, keyof BottomTabParamList>;

export type TabName = keyof BottomTabParamList;

interface TabRoute<Name extends TabName> {
  /** Loads on the first visit. */
  screen: ComponentType<BottomTabScreenProps<BottomTabParamList, Name>>;
  icon: IconComponent;
}

/** In the order in which the tab bar shows them. */
export const tabRoutes: { readonly [Name in TabName]: TabRoute<Name> } = {
  Home: { screen: lazyAgain(() => import('@/container/home/HomeTab')), icon: HomeIcon },
  Mimora: {
    screen: lazyAgain(() => import('@/container/photoFeed/tab/MimoraTab')),
    icon: MimoraIcon,
  },
  Collect: {
    screen: lazyAgain(() => import('@/container/collection/tab/CollectTabScreen')),
    icon: CollectIcon,
  },
  Room: { screen: lazyAgain(() => import('@/container/rooms/tab/RoomScreen')), icon: RoomIcon },
  Profile: {
    screen: lazyAgain(() => import('@/container/profile/ActivityMainScreen')),
    icon: ProfileIcon,
  },
};
