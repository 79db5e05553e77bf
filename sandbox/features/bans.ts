import type { Ban, UserBanStatusDto } from '@/domain/user';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';

const HOUR = 60 * 60 * 1000;

interface BanControl {
  /** Their address. */
  to: string;
  /** Left out, the ban has no end. */
  hours?: number;
  lift?: boolean;
}

/** Who may not take part in broadcasts, or in the app at all. */
const bans: Feature = ({ world, routes }) => {
  const { clock, people, liveChats } = world;

  routes.get('/bff/v3/users/me/ban-status', ({ person }): UserBanStatusDto => {
    const { banned } = person;
    const liveBan = people.liveBanOf(person);
    const live: Ban = liveBan ? { isBanned: true, ...liveBan } : { isBanned: false };
    return { liveSession: banned ? { isBanned: true } : live, tavio: { isBanned: banned } };
  });

  routes.post('/sandbox/ban', ({ body }) => {
    const { to, hours, lift } = body as unknown as BanControl;
    const person = people.byEmail(to);
    if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
    if (lift) person.liveBan = null;
    else liveChats.ban(person, hours === undefined ? undefined : clock.iso(hours * HOUR));
  });
};
export default bans;
