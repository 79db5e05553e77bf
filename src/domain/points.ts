import type { PointControllerGetPointSkusKind } from '@/constants/serverEnumerations';
import { tavioHttpClient } from '@/core/api';

/** What a user can spend inside the app, for each artist apart. */
export interface PointBalance {
  /** Points that were bought. */
  balance: number;
  /** Points that were a reward. */
  freeBalance: number;
}

export interface PointSku {
  nowPrice: number;
}

/** One row of a user's history. Amounts that were spent or have expired are below zero. */
export interface PointTransaction {
  title: string;
  /** "earn", "purchase", "use", "expire", or what this version has no name for. */
  category: string;
  amount: number;
  /** The part that was a reward. */
  freeAmount: number;
  isIncrement: boolean;
  createdAt: string;
}

/** The totals are those of the whole history, whichever page it is. */
export interface PointTransactionPage {
  transactions?: PointTransaction[];
  totalPointAmount?: number;
  freePointAmount?: number;
  upcomingExpiryPointAmount?: number;
}

/** What a user can do outside the app for points. */
export interface PointRewardChallenge {
  artistId: string;
  kind: string;
  subKind: string;
  rewardAmount?: number;
  conditions: { field: string; value: string | number }[];
}

const get = <Body>(url: string, params: object, headers?: Record<string, string>) =>
  tavioHttpClient<Body>({ method: 'GET', url: `/bff/v3/${url}`, params, headers });

/** The server's operations on points. */
export const getPoint = () => ({
  pointControllerGetPoint: (params: { artistId: string }) => get<PointBalance>('point', params),
  pointControllerGetPointSkus: (params: { kind: PointControllerGetPointSkusKind }) =>
    get<PointSku[]>('point-skus', params),
  pointControllerGetPointTransactions: (
    params: { artistId: string; take: number; skip: number },
    headers?: Record<string, string>,
  ) => get<PointTransactionPage>('point-transactions', params, headers),
  pointControllerGetPointRewardChallenges: (params: { artistId: string }) =>
    get<{ challenges: PointRewardChallenge[] }>('point-reward-challenges', params),
});

/** Both kinds together, as the app shows them. */
export const totalOf = ({ balance, freeBalance }: Partial<PointBalance>): number =>
  Number(balance) + Number(freeBalance) || 0;
