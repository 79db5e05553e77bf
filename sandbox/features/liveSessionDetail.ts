/*
 * Answers for one live session and lets the sandbox steer it while it runs. Each route first looks
 * the session up in world.liveSessions by its id. The detail route joins it with its member and
 * with the ids of its chat and call, and the token route issues what the call asks for. The
 * broadcast route changes the session through the same store that the detail route reads.
 */
import type { LiveSessionInfo } from '@/domain/liveSessions';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { callIdOf, chatIdOf, noticeOf } from '../world/liveCalls';
import { hasJoined, memberOf, shows, type Show } from '../world/liveSessions';
import { issueLiveToken } from '../world/liveTokens';

const SESSION = '/bff/v3/live-sessions/:id';

interface BroadcastControl {
  /** The id of a session. */
  session: number;
  show?: Show;
  /** Its text; null takes the notice away. */
  notice?: string | null;
  begin?: boolean;
  end?: boolean;
}

/** One live session, and what lets a fan into its chat and its call. */
const liveSessionDetail: Feature = ({ world, routes, url }) => {
  const { clock, liveSessions } = world;

  routes.get(SESSION, (request): LiveSessionInfo => {
    const session = liveSessions.byId(request.params.id);
    const { member } = memberOf(session);
    return {
      id: session.id,
      title: textFor(request, session.title),
      thumbnailImage: url + session.thumbnailImage,
      startedAt: session.startedAt,
      endedAt: session.endedAt,
      videoCallId: session.hasCall ? callIdOf(session) : '',
      chatChannelId: session.hasChat ? chatIdOf(session) : '',
      channel: {
        id: member.id,
        name: member.name,
        profileImageUrl: url + member.profileImage,
        isConnected: hasJoined(request.person, session),
      },
    };
  });

  routes.get(`${SESSION}/user-token`, ({ params, person }) => {
    // The result is dropped: the token depends on the person alone, so a person with id 7 gets one
    // for user_7 whichever session is named.
    liveSessions.byId(params.id);
    return { callToken: issueLiveToken(`user_${person.id}`) };
  });

  routes.post('/sandbox/broadcast', ({ body }) => {
    const { session: id, show, notice, begin, end } = body as unknown as BroadcastControl;
    const session = liveSessions.byId(id);
    // Checked before the first change, so an unknown show leaves the session as it was.
    if (show && !shows.includes(show)) throw new ApiError(400, 'VALIDATION_ERROR');
    // The order lets one request run a whole broadcast: begin comes first, then the show and the
    // notice, and end comes last.
    if (begin) liveSessions.begin(session);
    if (show) liveSessions.change(session, { show });
    // A missing notice and a null one differ: missing leaves the current notice alone, null
    // replaces custom with an empty object, and a text becomes a new notice stamped with the
    // sandbox clock.
    if (notice !== undefined) {
      const custom = notice === null ? {} : noticeOf(session, notice, clock.iso());
      liveSessions.change(session, { custom });
    }
    if (end) liveSessions.end(session);
  });
};
export default liveSessionDetail;
