import { queryOptions, useQuery } from '@tanstack/react-query';
import { getQueryClient, invalidateArtistQueries, QUERY_KEYS } from '@/data';
import {
  getActivatedAttendanceResToAttendanceList as toAttendanceList,
  getAttendance,
} from '@/domain/attendance';
import { useArtistStore } from '@/stores';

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

/** The daily attendance of the selected artist. Whoever comes to show it asks anew. */
export function useGetAttendance() {
  const artistId = useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.id);
  const { data, isLoading, refetch } = useQuery({
    ...attendanceQuery(artistId ?? ''),
    enabled: artistId !== undefined,
    select: toAttendanceList,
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
