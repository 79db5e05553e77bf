import { queryOptions, useQuery } from '@tanstack/react-query';
import { getQueryClient, invalidateArtistQueries, QUERY_KEYS } from '@/data';
import {
  getActivatedAttendanceResToAttendanceList as toAttendanceList,
  getAttendance,
  type ActivatedAttendanceRes,
} from '@/domain/attendance';
import { useArtistStore } from '@/stores';

/** The server's clock may be a little behind. */
const SERVER_TURNS_MS = 1000;

const attendanceQuery = (artistId: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.attendance.activated({ artistId }),
    queryFn: async () => {
      const params = { artist: artistId };
      return (await getAttendance().attendanceControllerGetActivatedAttendance(params)).data;
    },
    staleTime: 0,
    gcTime: 0,
  });

/** The next day opens when one ends, also in front of the fan. */
function untilNextDay({ challenge }: ActivatedAttendanceRes): number | false {
  const today = challenge?.stages?.[challenge.nowStageIndex];
  const timeLeft = Date.parse(today?.endAt ?? '') - Date.now();
  return timeLeft > 0 && timeLeft + SERVER_TURNS_MS;
}

/** The daily attendance of the selected artist. Whoever comes to show it asks anew. */
export function useGetAttendance() {
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
  const { data, isLoading, refetch } = useQuery({
    ...attendanceQuery(artistId ?? ''),
    enabled: artistId !== undefined,
    select: toAttendanceList,
    refetchInterval: ({ state }) => state.data !== undefined && untilNextDay(state.data),
  });
  return { attendanceList: data, isAttendanceLoading: isLoading, refetchAttendance: refetch };
}

/** As it was last read, if a screen shows it. */
export function getCachedAttendance(artistId: string) {
  const answer = getQueryClient().getQueryData(attendanceQuery(artistId).queryKey);
  return answer && toAttendanceList(answer);
}

/** As the server has it now. It is asked once. */
export const readAttendance = async (artistId: string) =>
  toAttendanceList(
    await getQueryClient().fetchQuery({ ...attendanceQuery(artistId), retry: false }),
  );

/** Lets the screens that show it read it anew. */
export const refreshAttendance = () =>
  void invalidateArtistQueries({ queryKeys: QUERY_KEYS.attendance.activated });
