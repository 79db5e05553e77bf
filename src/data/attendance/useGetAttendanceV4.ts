import {
  attendanceStageClaimedVosselDtoToVossel,
  getAttendance,
  type AvailableAttendancesRes,
} from '@/domain/attendance';
import { useArtistSuspenseQuery, type ArtistSuspenseQueryOptions } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';

interface MissionType {
  attendanceMissionType: string;
}

/** The Start challenge of the selected artist. Every page that comes to need it asks anew. */
export const availableAttendancesQuery = ({
  attendanceMissionType,
}: MissionType): ArtistSuspenseQueryOptions<
  MissionType,
  AvailableAttendancesRes,
  AvailableAttendancesRes
> => ({
  queryKey: QUERY_KEYS.attendance.available,
  queryFnController: getAttendance().attendanceControllerGetAvailableAttendances,
  params: { attendanceMissionType },
  staleTime: 0,
  gcTime: 0,
});

export function useGetAttendanceV4(missionType: MissionType) {
  const { data, refetch } = useArtistSuspenseQuery(availableAttendancesQuery(missionType));
  const { challenge, totalRewardUserCount, totalRewardVosselCount } = data;
  return {
    attendanceList: challenge,
    rewardOptionList: challenge?.reward,
    claimedVossel: attendanceStageClaimedVosselDtoToVossel(challenge?.claimedVossel),
    claimedVosselSeason: challenge?.claimedVossel?.season,
    claimedVosselEdition: challenge?.claimedVossel?.editionKind,
    totalRewardUserCount,
    totalRewardVosselCount,
    refetch,
  };
}
