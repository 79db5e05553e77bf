import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CardRoutes } from './cards';
import type { ChallengeRoutes } from './challenges';
import type { LiveRoutes } from './live';
import type { MyPageRoutes } from './myPage';
import type { NewsRoutes } from './news';
import type { PhotoFeedRoutes } from './photoFeed';
import type { ProfileRoutes } from './profile';
import type { RegistrationRoutes } from './registration';
import type { RoomRoutes } from './rooms';
import type { SessionRoutes } from './session';
import type { ShopRoutes } from './shop';
import type { SpinRoutes } from './spin';
import type { BottomTabParamList } from './tabs';
import type { VoteRoutes } from './votes';

/** Every route of the main stack with the parameters that its screen takes. */
export type MainStackParamList = {
  BottomTabNavigator: NavigatorScreenParams<BottomTabParamList> | undefined;
} & CardRoutes &
  ChallengeRoutes &
  LiveRoutes &
  MyPageRoutes &
  NewsRoutes &
  PhotoFeedRoutes &
  ProfileRoutes &
  RegistrationRoutes &
  RoomRoutes &
  SessionRoutes &
  ShopRoutes &
  SpinRoutes &
  VoteRoutes;
