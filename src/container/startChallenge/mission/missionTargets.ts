import type { MainScreenProps } from '@/navigation/main/mainRoutes';

type MissionPage = MainScreenProps<'AttendanceGridOnboardingMissionScreen'>;
export type MissionNavigation = MissionPage['navigation'];
export type Mission = Omit<MissionPage['route']['params'], 'stageNumber'>;

/** What a page needs to show how the mission is done there, and to report it as done. */
export const withCoachMarks = (mission: Mission) => ({ ...mission, isShowCoachMarks: true });

/** Opens the page where a mission is done, by the mission's number. */
export const missionTargets: Partial<
  Record<number, (navigation: MissionNavigation, mission: Mission) => void>
> = {
  1: (navigation, mission) => navigation.navigate('AttendanceClassOnboardingScreen', mission),
  2: (navigation, mission) =>
    navigation.navigate('EtiquetteCameraScreen', {
      ...withCoachMarks(mission),
      vosselToOverlay: null,
    }),
  5: (navigation, mission) =>
    navigation.popTo('BottomTabNavigator', {
      screen: 'Home',
      params: {
        screen: 'Solvane',
        params: { ...withCoachMarks(mission), shouldSkipHomeTabAutoJump: true },
      },
    }),
  6: (navigation, mission) =>
    navigation.navigate('ExternalAccountConnectScreen', withCoachMarks(mission)),
  7: (navigation, mission) =>
    navigation.popTo('BottomTabNavigator', {
      screen: 'Mimora',
      params: { screen: 'today', params: withCoachMarks(mission) },
    }),
};
