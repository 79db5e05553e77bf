import { randomBytes } from 'node:crypto';
import type { Credentials } from '@/core/api';
import type { LoginCodeDto } from '@/domain/user';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { Reply } from '../http/router';
import { webShopLoginPage } from '../pages/webShopLogin';
import { OneTimeCodes } from '../world/oneTimeCodes';
import type { Person } from '../world/people';

const V3 = '/bff/v3/users/login-by-qr';

/** Lets a device without a login, such as a browser on the web shop, in to the account of a phone. */
const webLogin: Feature = ({ world, routes }) => {
  const { sessions, clock } = world;
  const codes = new OneTimeCodes(clock);
  /** With the person whose phone has asked for a code; null until one has. */
  const tickets = new Map<string, Person | null>();

  routes.get('/web-shop/login', () => {
    const ticket = randomBytes(12).toString('base64url');
    tickets.set(ticket, null);
    return new Reply(200, webShopLoginPage(ticket), { 'content-type': 'text/html' });
  });
  routes.post(`${V3}/issue-otp`, ({ person, body }): LoginCodeDto => {
    const ticket = String(body.ticket);
    if (!tickets.has(ticket)) throw new ApiError(404, 'NOT_FOUND');
    // They log in on the web with their wallet.
    if (person.wasAbsLinked) throw new ApiError(403, 'USER_ACCESS_DENIED');
    tickets.set(ticket, person);
    return { otp: codes.issue(ticket) };
  });
  routes.post(
    `${V3}/certify`,
    ({ body }): { credentials: Credentials } => {
      const ticket = String(body.ticket);
      const person = tickets.get(ticket);
      if (!person || !codes.take(ticket, String(body.otp)))
        throw new ApiError(400, 'INVALID_TOKEN');
      tickets.delete(ticket);
      return { credentials: sessions.issue(person) };
    },
    { open: true },
  );
};
export default webLogin;
