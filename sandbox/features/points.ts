import type { Feature } from '../feature';
import { textFor } from '../http/language';
import { requireArtist } from '../world/artists';

/** What somebody has, and how they came by it. */
const points: Feature = ({ world, routes }) => {
  const artistOf = (query: URLSearchParams) => requireArtist(query.get('artistId')).id;

  routes.get('/bff/v3/point', ({ person, query }) => world.points.balance(person, artistOf(query)));

  routes.get('/bff/v3/point-transactions', (request) => {
    const { person, query } = request;
    const artistId = artistOf(query);
    const { balance, freeBalance } = world.points.balance(person, artistId);
    const skip = Number(query.get('skip') ?? 0);
    const take = Number(query.get('take') ?? 30);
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
