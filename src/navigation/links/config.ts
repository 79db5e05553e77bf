import type { LinkingOptions, NavigatorScreenParams } from '@react-navigation/native';
import { mainRoutes } from '../main/mainRoutes';
import type { MainStackParamList } from '../main/params';
import { DeeplinkHostNames, DeeplinkPathNames } from './vocabulary';

const pagePaths = Object.fromEntries(
  Object.entries(mainRoutes).flatMap(([name, { linkPath }]) =>
    linkPath ? [[name, linkPath]] : [],
  ),
);

const tabPaths = {
  Home: {
    screens: {
      Main: DeeplinkHostNames.NEWS,
      Grid: DeeplinkHostNames.GRID,
      Solvane: DeeplinkHostNames.SOLVANE,
      Start: DeeplinkHostNames.START,
    },
  },
  Mimora: {
    path: DeeplinkHostNames.MIMORA,
    screens: {
      today: DeeplinkPathNames.MIMORA_TODAY,
      archive: DeeplinkPathNames.MIMORA_ARCHIVE,
    },
  },
  Collect: {
    path: DeeplinkHostNames.COLLECT,
    screens: {
      Vossel: DeeplinkPathNames.COLLECT_VOSSEL,
      Melodex: DeeplinkPathNames.COLLECT_MELODEX,
    },
  },
  Room: DeeplinkHostNames.ROOM,
  Profile: DeeplinkHostNames.PROFILE,
};

type LinkedNavigators = {
  AuthorizedNavigator: NavigatorScreenParams<{
    MainStack: NavigatorScreenParams<MainStackParamList>;
  }>;
};

/** Which navigation path leads to which route. A route that is not listed is out of reach of links. */
export const config: NonNullable<LinkingOptions<LinkedNavigators>['config']> = {
  screens: {
    AuthorizedNavigator: {
      screens: {
        MainStack: {
          screens: {
            BottomTabNavigator: { path: '', screens: tabPaths },
            ...pagePaths,
          },
        },
      },
    },
  },
};
