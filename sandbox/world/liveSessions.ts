import { roomPicture } from '../assets/roomPictures';
import { ApiError } from '../http/errors';
import type { LocalText } from '../http/language';
import { artists, type ArtistGroup, type ArtistMember } from './artists';
import type { Clock } from './clock';
import type { Person } from './people';

/** What a member shows: themselves, upright or with the phone on its side, their screen, or nothing. */
export const shows = ['camera', 'landscape', 'screen', 'none'] as const;
export type Show = (typeof shows)[number];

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
  /** A broadcast that lacks one of them keeps the other. */
  hasCall: boolean;
  hasChat: boolean;
  show: Show;
  /** What the member's side adds to the call for its viewers. */
  custom: Record<string, unknown>;
  /** Grows with each change. */
  version: number;
}

export type NewLiveSession = Pick<LiveSession, 'memberId' | 'title'> & Partial<LiveSession>;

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

/** Whether somebody has joined the member's channel. */
export const hasJoined = (person: Person, channel: Pick<LiveSession, 'memberId'>): boolean =>
  person.memberships[memberOf(channel).artist.id]?.channels.has(channel.memberId) ?? false;

/** What members broadcast, and have broadcast. */
export class LiveSessions {
  readonly all: LiveSession[] = [];
  private readonly listeners: ((session: LiveSession) => void)[] = [];

  constructor(private readonly clock: Clock) {}

  /** It is on air at once, unless it is to begin later. */
  add(given: NewLiveSession): LiveSession {
    const { member } = memberOf(given);
    const session: LiveSession = {
      id: 1 + Math.max(500, ...this.all.map(({ id }) => id)),
      thumbnailImage: roomPicture(`live-${member.name.toLowerCase()}`, member.profileImage),
      startedAt: this.clock.iso(),
      endedAt: null,
      isUnlisted: false,
      hasCall: true,
      hasChat: true,
      show: 'camera',
      custom: {},
      version: 1,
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

  begin(session: LiveSession): void {
    this.change(session, { startedAt: this.clock.iso() });
  }

  end(session: LiveSession): void {
    if (!session.endedAt) this.change(session, { endedAt: this.clock.iso() });
  }

  change(session: LiveSession, changes: Partial<LiveSession>): void {
    Object.assign(session, changes, { version: session.version + 1 });
    this.listeners.forEach((listener) => listener(session));
  }

  onChange(listener: (session: LiveSession) => void): void {
    this.listeners.push(listener);
  }
}
