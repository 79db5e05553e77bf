/*
 * Answers for a fan's points with an artist: the balance, the prices, the challenge that earns
 * points and the history. Balances and rows come from world.points, and this feature only reads
 * them. Prices come from the table below and are looked up by kind, with no artist needed.
 */
import type { PointRewardChallenge, PointSku, PointTransactionPage } from '@/domain/points';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { requireArtist } from '../world/artists';
import { postRewardOf } from '../world/seed/postRewards';
import { MOMENT_PRICE } from './liveMoments';

/** What a point buys, by the kind of the price. */
const PRICES: Readonly<Record<string, number>> = {
  spin_ticket: 300,
  live_moment: MOMENT_PRICE,
  nickname_change: 500,
};

/** What somebody has, and how they came by it. */
const points: Feature = ({ world, routes }) => {
  // Every route that uses this needs an artist in the query, and requireArtist decides what an
  // unknown one leads to.
  const artistOf = (query: URLSearchParams) => requireArtist(query.get('artistId')).id;

  routes.get('/bff/v3/point', ({ person, query }) => world.points.balance(person, artistOf(query)));

  routes.get('/bff/v3/point-skus', ({ query }): PointSku[] => {
    // A missing or unlisted kind finds no price and is refused; spin_ticket gives 300.
    const nowPrice = PRICES[query.get('kind') ?? ''];
    if (nowPrice === undefined) throw new ApiError(400, 'VALIDATION_ERROR');
    return [{ nowPrice }];
  });

  routes.get(
    '/bff/v3/point-reward-challenges',
    ({ query }): { challenges: PointRewardChallenge[] } => {
      const artistId = artistOf(query);
      const reward = postRewardOf(artistId);
      // An artist without a reward gets an empty list and not an error.
      if (!reward) return { challenges: [] };
      // Renamed because points is already the name of the feature.
      const { points: rewardAmount, retweetCount, mentions } = reward;
      const conditions = [
        { field: 'retweetCount', value: retweetCount },
        { field: 'mentions', value: mentions },
      ];
      return {
        challenges: [{ artistId, kind: 'twitter', subKind: 'hot-post', rewardAmount, conditions }],
      };
    },
  );

  routes.get('/bff/v3/point-transactions', (request): PointTransactionPage => {
    const { person, query } = request;
    const artistId = artistOf(query);
    // The totals cover the whole account, whichever page is asked for. A balance of 500 and a free
    // balance of 120 give a total of 620, of which 120 are free.
    const { balance, freeBalance } = world.points.balance(person, artistId);
    // Skip counts from the end of the history, because the rows are reversed before the slice. Of
    // 50 rows, skip=30 leaves the 20 recorded first.
    const skip = Number(query.get('skip') ?? 0);
    const take = Number(query.get('take') ?? 30);
    // A row counts as an increment when its paid and free parts together are above zero: 0 and 100
    // is one, -300 and 0 is not, and neither is a sum of zero.
    return {
      transactions: [...world.points.history(person, artistId)]
        .reverse()
        .slice(skip, skip + take)
        .map((row) => ({
          ...row,
          title: textFor(request, row.title),
          isIncrement: row.amount + row.freeAmount > 0,
        })),
      totalPointAmount: balance + freeBalance,
      freePointAmount: freeBalance,
      upcomingExpiryPointAmount: world.points.expiringNextMonth(person, artistId),
    };
  });
};
export default points;
