/*
 * Chooses what the Start tab draws from a single attendance query. Without a challenge it draws
 * nothing, with a challenge that has no stages yet it draws the invitation, and otherwise the
 * mission grid. The route may name the mission type and the stage whose reward is to be animated.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { MISSION_TYPE, useGetAttendanceV4 } from '@/data/attendance';
import { withSuspenseFallback } from '@/design-system/components/failure';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { AttendanceGridOnboardingSkeleton } from './AttendanceGridOnboardingSkeleton';
import { AttendanceOnboardingInProgressContent } from './grid/AttendanceOnboardingInProgressContent';
import { AttendanceGridOnboardingStartContent } from './intro/AttendanceGridOnboardingStartContent';

/** Home's tab for the Start challenge: an invitation, then the grid of its missions. */
function AttendanceGridOnboardingScreen({
  route,
}: BottomTabScreenProps<HomeTabParamList, 'Start'>) {
  // The tab can be opened without params, hence the empty object and the default mission type.
  const { type = MISSION_TYPE.attendanceMissionType, rewardAnimationStageName } =
    route.params ?? {};
  const { attendanceList: challenge, ...start } = useGetAttendanceV4({
    attendanceMissionType: type,
  });
  if (!challenge) return null;
  // Missing and empty stages both count as not started.
  if (!challenge.stages?.length) {
    return (
      <AttendanceGridOnboardingStartContent
        key={challenge.id}
        endDate={new Date(challenge.endAt)}
        rewardUserCount={start.totalRewardUserCount}
        rewardVosselCount={start.totalRewardVosselCount}
      />
    );
  }
  // Keyed by the challenge's id, so another challenge mounts afresh and takes over no state from
  // the last.
  return (
    <AttendanceOnboardingInProgressContent
      key={challenge.id}
      challenge={challenge}
      claimedVossel={start.claimedVossel}
      refetch={start.refetch}
      rewardAnimationStageName={rewardAnimationStageName}
    />
  );
}

export default withSuspenseFallback(
  AttendanceGridOnboardingScreen,
  AttendanceGridOnboardingSkeleton,
  { isTabScreen: true },
);
