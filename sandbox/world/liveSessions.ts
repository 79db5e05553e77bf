import { roomPicture } from '../assets/roomPictures';
import { ApiError } from '../http/errors';
import type { LocalText } from '../http/language';
import { artists, type ArtistGroup, type ArtistMember } from './artists';
import type { Clock } from './clock';

/** One broadcast of a member. */
export interface LiveSession {
  id: number;
  /** Also the id of their channel. */
  memberId: number;
  title: LocalText;
  /** A path on the sandbox's address. */
  thumbnailImage: string;
  /** Later than now, until it begins. */
  startedAt: string;
  endedAt: string | null;
  /** Whoever has its link may watch it, but no list shows it. */
  isUnlisted: boolean;
}

export type NewLiveSession = Pick<LiveSession, 'memberId' | 'title'> &
  Partial<Omit<LiveSession, 'id'>>;

export function memberOf({ memberId }: Pick<LiveSession, 'memberId'>): {
  artist: ArtistGroup;
  member: ArtistMember;
} {
  for (const artist of artists) {
    const member = artist.members.find(({ id }) => id === memberId);
    if (member) return { artist, member };
  }
  throw new ApiError(404, 'ARTIST_MEMBER_NOT_FOUND');
}

/** What members broadcast, and have broadcast. */
export class LiveSessions {
  readonly all: LiveSession[] = [];
  private nextId = 501;

  constructor(private readonly clock: Clock) {}

  /** It is on air at once, unless it is to begin later. */
  add(given: NewLiveSession): LiveSession {
    const { member } = memberOf(given);
    const session: LiveSession = {
      id: this.nextId++,
      thumbnailImage: roomPicture(`live-${member.name.toLowerCase()}`, member.profileImage),
      startedAt: this.clock.iso(),
      endedAt: null,
      isUnlisted: false,
      ...given,
    };
    this.all.push(session);
    return session;
  }

  byId(id: unknown): LiveSession {
    const session = this.all.find((one) => one.id === Number(id));
    if (!session) throw new ApiError(404, 'NOT_FOUND');
    return session;
  }

  isOnAir({ startedAt, endedAt }: LiveSession): boolean {
    return endedAt === null && Date.parse(startedAt) <= this.clock.now();
  }

  /** What the lists show, the newest first. */
  listed(artistId: string): LiveSession[] {
    return this.all
      .filter((one) => !one.isUnlisted && this.isOnAir(one))
      .filter((one) => memberOf(one).artist.id === artistId)
      .sort((one, other) => Date.parse(other.startedAt) - Date.parse(one.startedAt));
  }

  end(session: LiveSession): void {
    session.endedAt ??= this.clock.iso();
  }
}
