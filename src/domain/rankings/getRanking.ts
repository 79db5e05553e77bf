import { tavioHttpClient } from '@/core/api';
import type { ActivityRankKind } from './rankKinds';
import type { LastRank, NearRank, TopRankDto } from './records';

interface RankParams {
  artistId: string;
  kind: ActivityRankKind;
  size: number;
  memberId: number | undefined;
}
/** Without `userId` the signed-in user's place is meant. */
export type NearRankParams = RankParams & { userId: number | undefined };
export type TopRankParams = RankParams;
export type LastRankParams = Pick<RankParams, 'artistId' | 'memberId'>;

const get = <Body>(name: string, params: object) =>
  tavioHttpClient<Body>({ method: 'GET', url: `/bff/v3/rank/${name}`, params });

/** The server's operations on the rankings of an artist's fans. */
export const getRanking = () => ({
  rankingControllerGetRankNearPeople: (params: NearRankParams) =>
    get<NearRank>('near-people', params),
  rankingControllerGetRankTop: (params: TopRankParams) => get<TopRankDto>('top', params),
  rankingControllerGetLastRank: (params: LastRankParams) => get<LastRank[]>('last', params),
  /** True where cards count that were bought, false where those count that are held. */
  rankingControllerGetIsLegacy: (params: { artistId: string }) =>
    get<boolean>('is-new-rank', params),
});
