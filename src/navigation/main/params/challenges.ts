import type { Id } from './common';

interface MissionPageParams {
  challengeId: Id;
  stageName: string;
  /** 1 to 8; 0 when the stage has none. */
  stageNumber: number;
  rewardMember: string;
}

export interface AttendanceChallengeResultParams {
  /** The campaign's current day, for analytics. */
  curr_attendanceName: string | null;
  /** The day shown, counted from 0. */
  attendanceNo: number;
  attendance_type?: string;
  /** The card received that day. */
  tokenId?: Id;
  isSuccess: boolean;
  needAnimation: boolean;
  from: 'cta' | 'frame';
}

interface GridResultParams {
  gridStatusId: Id;
  editionId: Id;
}

export type ChallengeRoutes = {
  ChallengeDetail: undefined;
  ChallengeGrid: {
    season: string;
    editionId: Id;
    /** A member's id or name. */
    initialMember?: Id;
    from?: string;
  };
  AttendanceChallengeResultScreen: AttendanceChallengeResultParams;
  ManualClaimScreen: undefined;
  UnitGridScreen: { editionId: Id };
  BasicGridComplete: GridResultParams;
  UnitGridResultScreen: GridResultParams;
  AttendanceGridOnboardingSelectMemberScreen: undefined;
  AttendanceGridOnboardingMissionScreen: MissionPageParams;
  AttendanceGridOnboardingGuideScreen: MissionPageParams;
  AttendanceClassOnboardingScreen: Omit<MissionPageParams, 'stageNumber'>;
};
