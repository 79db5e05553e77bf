import { tavioHttpClient } from '@/core/api';

/** What a user can spend inside the app, for each artist apart. */
export interface PointBalance {
  /** Points that were bought. */
  balance: number;
  /** Points that were a reward. */
  freeBalance: number;
}

/** The server's operations on points. */
export const getPoint = () => ({
  pointControllerGetPoint: (params: { artistId: string }) =>
    tavioHttpClient<PointBalance>({ method: 'GET', url: '/bff/v3/point', params }),
});

/** Both kinds together, as the app shows them. */
export const totalOf = ({ balance, freeBalance }: Partial<PointBalance>): number =>
  Number(balance) + Number(freeBalance) || 0;
