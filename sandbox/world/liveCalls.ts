import type { CallParticipant } from '@/platform/video/contract';
import type { CallNews } from '@/platform/video/createCall';
import { memberOf, type LiveSession, type Show } from './liveSessions';

/** The ids of a session at the video and at the chat service. */
export const callIdOf = ({ id }: Pick<LiveSession, 'id'>) => `call_${id}`;
export const chatIdOf = ({ id }: Pick<LiveSession, 'id'>) => `live-${id}`;

/** How the two services know a member. */
const broadcasterOf = (memberId: number) => `bc_${memberId}`;

const tracks: Record<Show, CallParticipant['tracks']> = {
  camera: ['video'],
  landscape: ['video'],
  screen: ['video', 'screen'],
  none: [],
};

/** The call of a session, as the video service tells it. */
export function callOf(session: LiveSession, isLive: boolean, url: string): CallNews {
  const { member } = memberOf(session);
  const { version, endedAt, custom, show } = session;
  const broadcaster: CallParticipant = {
    userId: broadcasterOf(member.id),
    name: member.name,
    image: url + member.profileImage,
    tracks: tracks[show],
  };
  const participants = isLive ? [broadcaster] : [];
  return { id: callIdOf(session), version, isLive, endedAt, custom, participants };
}

let notices = 0;

/** A notice of the member, as the app finds it in the call's custom data. */
export function noticeOf({ memberId }: LiveSession, content: string, createdAt: string) {
  notices += 1;
  return { liveSessionNotice: { id: notices, artistMemberId: memberId, content, createdAt } };
}
