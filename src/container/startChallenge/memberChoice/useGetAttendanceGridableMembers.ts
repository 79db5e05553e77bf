/*
 * Reads the members that the challenge may reward and flattens each record, so that the list finds
 * name, id and opening terms side by side.
 */
import { QUERY_KEYS, useArtistSuspenseQuery, type ArtistSuspenseQueryOptions } from '@/data';
import { getAttendance, type GridableArtistMember } from '@/domain/attendance';

/** A member whose special card the Start challenge may give. */
export type AttendanceGridableMember = GridableArtistMember['artistMember'] &
  Omit<GridableArtistMember, 'artistMember'>;

/**
 * { artistMember: { id: 5 }, isGridable: true } becomes { id: 5, isGridable: true }. The terms are
 * spread last and win over a field of the same name.
 */
const getGridableArtistMembersResToAttendanceGridableMembers = (
  members: GridableArtistMember[],
): AttendanceGridableMember[] =>
  members.map(({ artistMember, ...terms }) => ({ ...artistMember, ...terms }));

export const gridableMembersQuery: ArtistSuspenseQueryOptions<
  object,
  GridableArtistMember[],
  AttendanceGridableMember[]
> = {
  queryKey: QUERY_KEYS.attendance.gridableArtistMembers,
  queryFnController: getAttendance().attendanceControllerGetGridableArtistMembers,
  select: getGridableArtistMembersResToAttendanceGridableMembers,
};

export function useGetAttendanceGridableMembers() {
  const { data, refetch } = useArtistSuspenseQuery(gridableMembersQuery);
  return { gridableMembers: data, refetchGridableMembers: refetch };
}
