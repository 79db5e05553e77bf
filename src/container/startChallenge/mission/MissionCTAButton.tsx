/*
 * Picks the button for a mission and opens the page where it is done. Missions 3, 4 and 8 must
 * first look up a post, a card or a product, so they have components of their own, and the others
 * take their target from a table.
 */
import { useTranslation } from 'react-i18next';
import { SolidButton } from '@/design-system/components/buttons';
import { MISSION_TYPE, useGetAttendanceV4 } from '@/data/attendance';
import { useGetRoomPosts } from '@/data/rooms';
import { useGetAttendancePurchaseProduct } from '@/data/shop';
import { RoomFeedFilterType } from '@/domain/rooms';
import {
  missionTargets,
  withCoachMarks,
  type Mission,
  type MissionNavigation,
} from './missionTargets';

interface MissionCTAButtonProps {
  navigation: MissionNavigation;
  stageNumber: number;
  mission: Mission;
}

/** Leads to the page where the mission is done. */
export function MissionCTAButton({ stageNumber, ...page }: MissionCTAButtonProps) {
  // Separate components keep the data hooks out of this one: a mission reads just what it needs,
  // and no hook is called conditionally.
  if (stageNumber === 3) return <Stage3CTAButton {...page} />;
  if (stageNumber === 4) return <Stage4CTAButton {...page} />;
  if (stageNumber === 8) return <Stage8CTAButton {...page} />;
  const open = missionTargets[stageNumber];
  // A number without a target still shows the button, but a press does nothing.
  return <ConfirmButton onPress={() => open?.(page.navigation, page.mission)} />;
}

/** The third mission comments on the newest post. */
function Stage3CTAButton({ navigation, mission }: Omit<MissionCTAButtonProps, 'stageNumber'>) {
  const { roomFeedList } = useGetRoomPosts({ filter: RoomFeedFilterType.POST });
  const postId = roomFeedList[0]?.id ?? 0;
  return (
    <ConfirmButton
      onPress={() =>
        navigation.navigate('RoomPostDetailScreen', { ...withCoachMarks(mission), postId })
      }
    />
  );
}

/** The fourth mission pins the card that the first one has given. */
function Stage4CTAButton({ navigation, mission }: Omit<MissionCTAButtonProps, 'stageNumber'>) {
  const { attendanceList } = useGetAttendanceV4(MISSION_TYPE);
  // Stages are found by position here, so index 0 has to remain the mission that gives the card.
  const tokenId = attendanceList?.stages[0]?.claimedVossel?.tokenId ?? 0;
  return (
    <ConfirmButton
      onPress={() => navigation.navigate('Detail', { ...withCoachMarks(mission), tokenId })}
    />
  );
}

/** The last mission buys the card that is still missing. */
function Stage8CTAButton({ navigation, mission }: Omit<MissionCTAButtonProps, 'stageNumber'>) {
  const { attendanceProduct: product } = useGetAttendancePurchaseProduct({
    type: MISSION_TYPE.attendanceMissionType,
  });
  // Takes rewardMember out, so the shop page doesn't receive it as the pages of missions 3 and 4
  // do.
  const { rewardMember, ...purchase } = withCoachMarks(mission);
  const onRefresh = () => undefined;
  return (
    <ConfirmButton
      onPress={() => navigation.navigate('ShopDetail', { ...purchase, product, onRefresh })}
    />
  );
}

function ConfirmButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return <SolidButton text={t('CONFIRM')} onPress={onPress} />;
}
