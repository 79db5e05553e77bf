import type { ActivatedAttendanceRes, AttendanceDay } from '@/domain/attendance';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { claimedCard } from '../world/cardRecord';
import { CHECK_INS, dailyReward, windowOf, type DailyAttendance } from '../world/dailyAttendances';
import { DAY } from '../world/clock';
import { giveCard } from '../world/giveCard';

interface NewAttendance {
  /** The e-mail address of whoever gets it. */
  to: string;
  artistId?: string;
  /** Which day is open, counted from 1; after the sixth it is over. */
  day?: number;
  /** Days on which they have checked in. */
  done?: number[];
  /** Until the open day ends. */
  hoursLeft?: number;
}

/** A card a day for whoever looks in. */
const dailyAttendance: Feature = ({ world, routes, url }) => {
  const dayRecord = (attendance: DailyAttendance, name: string, index: number): AttendanceDay => {
    const card = attendance.checkIns.get(name);
    return {
      name,
      ...windowOf(attendance, index),
      isActive: index === world.dailyAttendances.today(attendance),
      completed: attendance.checkIns.has(name),
      ...(card && { claimedVossel: claimedCard(card, url) }),
    };
  };

  routes.get('/bff/v3/attendances', ({ person, query }): ActivatedAttendanceRes => {
    const { id, category } = requireArtist(query.get('artist'));
    const attendance = world.dailyAttendances.of(person, id);
    if (!attendance) return {};
    return {
      challenge: {
        id: attendance.id,
        nowStageIndex: world.dailyAttendances.today(attendance),
        artist: { id, category },
        stages: CHECK_INS.map((name, index) => dayRecord(attendance, name, index)),
      },
    };
  });

  routes.post('/sandbox/attendance', async ({ body }) => {
    const given = body as unknown as NewAttendance;
    const { to, artistId = 'vellora', day = 1, done = [], hoursLeft = 14 } = given;
    const person = world.people.byEmail(String(to));
    if (!person) throw new ApiError(404, 'USER_NOT_FOUND');
    const startAt = world.clock.now() + hoursLeft * 60 * 60 * 1000 - day * DAY;
    const attendance = world.dailyAttendances.begin(person, artistId, startAt);
    for (const name of done.map((each) => CHECK_INS[each - 1]!)) {
      const card = await giveCard(world, person, dailyReward(attendance, name), {
        boundBy: 'challenge-reward',
      });
      attendance.checkIns.set(name, card);
    }
    return { challengeId: attendance.id };
  });
};
export default dailyAttendance;
