import { tavioHttpClient } from '@/core/api';
import type { Vossel } from '../cards';
import type { ProductDto } from '../shop/records';
import type {
  ActivatedAttendanceRes,
  AvailableAttendancesRes,
  GridableArtistMember,
} from './records';

type Id = string | number;

const challengePath = (version: 'v3' | 'v4', id: Id, action: string) =>
  `/bff/${version}/attendances/${encodeURIComponent(id)}/${action}`;

/** The server's operations on the challenges of new fans and on daily attendance. */
export const getAttendance = () => ({
  attendanceControllerGetActivatedAttendance: (params: { artist: string }) =>
    tavioHttpClient<ActivatedAttendanceRes>({ method: 'GET', url: '/bff/v3/attendances', params }),

  attendanceControllerGetAvailableAttendances: (params: {
    attendanceMissionType: string;
    artistId?: string;
  }) =>
    tavioHttpClient<AvailableAttendancesRes>({ method: 'GET', url: '/bff/v4/attendances', params }),

  attendanceControllerGetGridableArtistMembers: (params: { artistId?: string }) =>
    tavioHttpClient<GridableArtistMember[]>({
      method: 'GET',
      url: '/bff/v4/attendances/gridable-artist-members',
      params,
    }),

  /** What the last mission of the Start challenge has the fan buy. */
  attendanceControllerGetAttendanceActivePurchaseProduct: (
    params: { attendanceMissionType: string; artistId?: string },
    headers?: Record<string, string>,
  ) =>
    tavioHttpClient<ProductDto>({
      method: 'GET',
      url: '/bff/v4/attendances/active/purchase-product',
      params: { platform: 'android', ...params },
      headers,
    }),

  attendanceControllerCreateAttendanceRewardMember: (id: Id, params: { artistMemberId: number }) =>
    tavioHttpClient({ method: 'POST', url: challengePath('v4', id, 'pick-member'), params }),

  attendanceControllerCompleteAttendanceStage: (id: Id, params: { stageName: string }) =>
    tavioHttpClient({ method: 'POST', url: challengePath('v3', id, 'complete'), params }),

  /** Ends the challenge. It answers with the special card. */
  attendanceControllerChallengeCompleteAttendance: (id: Id) =>
    tavioHttpClient<Vossel>({ method: 'POST', url: challengePath('v4', id, 'challenge-complete') }),
});
