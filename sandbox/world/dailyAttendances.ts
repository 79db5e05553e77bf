import { ApiError } from '../http/errors';
import { requireArtist, type ArtistGroup } from './artists';
import type { Card } from './cards';
import { DAY, type Clock } from './clock';
import type { Person } from './people';
import { runningCollection } from './startChallenges';

/** The days, each named by what it introduces. */
export const CHECK_INS = ['Proof Shot', 'Grid', 'Solvane', 'Class', 'Lenticular', 'Shop'];
/** The number of each day's card. */
const REWARDS = ['101D', '102D', '103D', '105D', '106D', '107D'];

export interface DailyAttendance {
  /** "attendance-check-" or "attendance-comeback-", then the artist's id. */
  id: string;
  artist: ArtistGroup;
  /** Its days follow one another from here. */
  startAt: number;
  /** The days on which the fan was there, and their cards once they have been fetched. */
  checkIns: Map<string, Card | undefined>;
}

export const windowOf = ({ startAt }: DailyAttendance, day: number) => ({
  startAt: new Date(startAt + day * DAY).toISOString(),
  endAt: new Date(startAt + (day + 1) * DAY).toISOString(),
});

/** Each day another member's card. */
export function dailyReward({ artist }: DailyAttendance, name: string): string {
  const day = CHECK_INS.indexOf(name);
  return runningCollection(artist, artist.members[day % artist.members.length]!, REWARDS[day]!);
}

/** A card a day for whoever comes back to an artist, for six days. */
export class DailyAttendances {
  private readonly all = new Map<string, DailyAttendance>();

  constructor(private readonly clock: Clock) {}

  /** Ends the one that they had. Without a time it begins now. */
  begin(person: Person, artistId: string, startAt = this.clock.now()): DailyAttendance {
    const artist = requireArtist(artistId);
    const isNewFan = startAt - Date.parse(person.createdAt) < CHECK_INS.length * DAY;
    const id = `attendance-${isNewFan ? 'check' : 'comeback'}-${artistId}`;
    const attendance = { id, artist, startAt, checkIns: new Map() };
    this.all.set(`${person.id}/${artistId}`, attendance);
    return attendance;
  }

  /** New fans have one for each artist, from the moment when they follow. */
  of(person: Person, artistId: string): DailyAttendance | undefined {
    const begun = this.all.get(`${person.id}/${artistId}`);
    const followedAt = Date.parse(person.following[artistId] ?? '');
    const isNew = followedAt - Date.parse(person.createdAt) < CHECK_INS.length * DAY;
    const isOver = followedAt + CHECK_INS.length * DAY < this.clock.now();
    return begun ?? (isNew && !isOver ? this.begin(person, artistId, followedAt) : undefined);
  }

  byId(person: Person, id: string): DailyAttendance | undefined {
    const artistId = id.split('-').at(-1)!;
    const attendance = this.of(person, artistId);
    return attendance?.id === id ? attendance : undefined;
  }

  /** Counted from 0; -1 when all days are over. */
  today({ startAt }: DailyAttendance): number {
    const day = Math.floor((this.clock.now() - startAt) / DAY);
    return day < CHECK_INS.length ? day : -1;
  }

  checkIn(attendance: DailyAttendance, name: string): void {
    const day = CHECK_INS.indexOf(name);
    if (day < 0) throw new ApiError(404, 'CHALLENGE_STAGE_NOT_FOUND');
    if (attendance.checkIns.has(name)) throw new ApiError(409, 'BAD_REQUEST');
    if (day !== this.today(attendance)) throw new ApiError(400, 'CHALLENGE_ENDED');
    attendance.checkIns.set(name, undefined);
  }
}
