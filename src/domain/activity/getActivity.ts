import { tavioHttpClient } from '@/core/api';
import type {
  ActivityControllerCountMyVosselsByArtistKind,
  ActivityControllerHistoryHistoryType,
} from '@/constants/serverEnumerations';
import type { ActivityHistoryItem, OwnedVosselStats, UserStatsDaily } from './records';

type Headers = Record<string, string>;

/** Without `userId` the signed-in user is meant. */
interface Whose {
  artistId: string;
  userId: number | undefined;
}

export interface MyVosselsCountParams extends Whose {
  kind: ActivityControllerCountMyVosselsByArtistKind;
}

export interface HistoryParams extends Whose {
  historyType: ActivityControllerHistoryHistoryType;
  fromTimestamp: string;
  toTimestamp: string;
}

const get = <Body>(url: string, params: object, headers?: Headers) =>
  tavioHttpClient<Body>({ method: 'GET', url, params, headers });

/** The server's operations on what fans own and do. */
export const getActivity = () => ({
  activityControllerCountMyVosselsByArtist: (params: MyVosselsCountParams, headers?: Headers) =>
    get<OwnedVosselStats>('/bff/v4/activities/my-vossels', params, headers),
  activityControllerHistory: (params: HistoryParams, headers?: Headers) =>
    get<ActivityHistoryItem[]>('/bff/v3/activities/history', params, headers),
  activityControllerFollowDayByArtist: (params: object) =>
    get('/bff/v3/activities/welcome', params),
  activityControllerCountMyVosselsByMember: (params: object) =>
    get('/bff/v3/activities/my-vossels', params),
});

export const getUserStatsDaily = () => ({
  userStatsDailyControllerGetUserStatsDaily: (params: { userId: number; artistId: string }) =>
    get<UserStatsDaily>('/bff/v3/user-stats-daily', params),
});
