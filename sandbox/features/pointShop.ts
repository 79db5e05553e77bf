/*
 * Leads a fan from the app into the web shop and books the points bought there. The app first
 * fetches a token; opening the login page trades it for a customer key, and each purchase sends
 * that key back. Both maps live in memory, so a restart ends every visit.
 */
import { randomBytes } from 'node:crypto';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { Reply } from '../http/router';
import { pointShopPage } from '../pages/pointShop';
import { requireArtist } from '../world/artists';
import type { Person } from '../world/people';
import { charge } from '../world/seed/points';

/** The web shop as the app opens it: the fan is logged in already, and can buy points. */
const pointShop: Feature = ({ world, routes }) => {
  /** Who comes from the app with a token, which serves once. */
  const guests = new Map<string, Person>();
  // Unlike a token, a key isn't removed when used, so one open page can buy repeatedly.
  const customers = new Map<string, Person>();

  // The 24 random bytes make a key of 32 characters, all fit for an address.
  const newKey = (people: Map<string, Person>, person: Person) => {
    const key = randomBytes(24).toString('base64url');
    people.set(key, person);
    return key;
  };

  routes.post('/bff/v3/users/web-login-token', ({ person }) => ({ token: newKey(guests, person) }));

  routes.get('/web-shop/login/app-to-web', ({ query }) => {
    const token = query.get('token') ?? '';
    const person = guests.get(token);
    // Removed as soon as it is read, so opening the same address again gives the page without a
    // person or a key.
    guests.delete(token);
    const page = pointShopPage(person && { name: person.nickname, key: newKey(customers, person) });
    return new Reply(200, page, { 'content-type': 'text/html; charset=utf-8' });
  });

  routes.post('/web-shop/points', ({ body }) => {
    const person = customers.get(String(body.key));
    if (!person) throw new ApiError(401, 'INVALID_TOKEN');
    const { id } = requireArtist(String(body.artistId));
    world.points.record(person, id, { ...charge(500), createdAt: world.clock.iso() });
    // Read after the booking, so the answer already includes this purchase.
    const { balance, freeBalance } = world.points.balance(person, id);
    return { points: balance + freeBalance };
  });
};
export default pointShop;
