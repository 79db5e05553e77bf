import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AttendanceMissionParams } from './common';

export type HomeTabParamList = {
  /** The stage name is that of a mission just completed: its reward flies into the grid. */
  Start: { type?: string; rewardAnimationStageName?: string } | undefined;
  Main: { showAttendanceDialog?: string } | undefined;
  Grid: undefined;
  Solvane: (AttendanceMissionParams & { shouldSkipHomeTabAutoJump?: boolean }) | undefined;
};

export type MimoraTabParamList = {
  today: AttendanceMissionParams | undefined;
  archive: undefined;
};

export type CollectTabParamList = {
  Vossel: undefined;
  Melodex: undefined;
};

export type BottomTabParamList = {
  Home: NavigatorScreenParams<HomeTabParamList> | undefined;
  Mimora: NavigatorScreenParams<MimoraTabParamList> | undefined;
  Collect: NavigatorScreenParams<CollectTabParamList> | undefined;
  Room: undefined;
  Profile: undefined;
};
