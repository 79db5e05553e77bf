import { randomBytes } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { piecesOf } from '../assets/streams';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { Reply } from '../http/router';
import { callIdOf, callOf, noticeOf } from '../world/liveCalls';
import { memberOf, type LiveSession } from '../world/liveSessions';
import { LiveStream } from '../world/liveStream';
import { requireLiveUser } from '../world/liveTokens';

const SERVICE = 'video';

/** The film of what a member shows. Not everybody has one of their own. */
function filmOf(session: LiveSession): string {
  const { name } = memberOf(session).member;
  const wanted = { landscape: 'live-landscape', screen: 'live-screen' }[session.show as string];
  const film = wanted ?? `live-${name.toLowerCase()}`;
  return piecesOf(film) ? film : 'live-caswen';
}

const NOTICE_AFTER_MS = 10_000;
const FIRST_NOTICE =
  '오늘은 8시에 리허설이 있어서 그때까지만 할게요. 궁금한 거 다 물어봐 주세요!\n' +
  'Rehearsal is at 8, so I can stay until then. Ask me anything!';

interface Viewer {
  session: LiveSession;
  /** How far the playlist went that they got last. */
  seen: number;
}

/** The video and livestream service, in which the calls of the live sessions are broadcast. */
const video: Feature = ({ world, routes, url }) => {
  const { hosted, liveSessions } = world;
  const streams = new Map<LiveSession, LiveStream>();
  const viewers = new Map<string, Viewer>();
  const greeted = new Set<LiveSession>();

  const recordOf = (session: LiveSession) => callOf(session, liveSessions.isOnAir(session), url);
  const streamOf = (session: LiveSession) => {
    const stream = streams.get(session) ?? new LiveStream(filmOf(session));
    streams.set(session, stream);
    return stream;
  };
  const sessionOf = (callId: unknown) => {
    const session = liveSessions.all.find((one) => callIdOf(one) === callId);
    if (!session) throw new ApiError(404, 'CALL_NOT_FOUND');
    return session;
  };

  /** Soon after somebody has come, the member posts a notice. */
  const greet = (session: LiveSession) => {
    if (greeted.has(session)) return;
    greeted.add(session);
    const post = () => {
      if (!liveSessions.isOnAir(session) || session.custom.liveSessionNotice) return;
      const custom = noticeOf(session, FIRST_NOTICE, world.clock.iso());
      liveSessions.change(session, { custom });
    };
    setTimeout(post, NOTICE_AFTER_MS).unref();
  };

  for (const operation of ['connect', 'disconnect']) {
    routes.post(`/services/${SERVICE}/${operation}`, (request) =>
      hosted.record(SERVICE, operation, { user: requireLiveUser(request) }),
    );
  }

  routes.post(`/services/${SERVICE}/join`, (request) => {
    const user = requireLiveUser(request);
    const { id } = request.body;
    const session = sessionOf(id);
    hosted.record(SERVICE, 'join', { user, id });
    greet(session);
    // Everybody gets an address of their own, which their player asks at its own pace.
    const path = `/services/${SERVICE}/streams/${randomBytes(12).toString('base64url')}/live.m3u8`;
    viewers.set(path, { session, seen: 0 });
    return { ...recordOf(session), stream: url + path };
  });

  routes.post(`/services/${SERVICE}/leave`, (request) => {
    const user = requireLiveUser(request);
    const { id, stream } = request.body;
    hosted.record(SERVICE, 'leave', { user, id });
    viewers.delete(String(stream).slice(url.length));
  });

  routes.get(`/services/${SERVICE}/streams/:key/live.m3u8`, async ({ path }) => {
    const viewer = viewers.get(path);
    if (!viewer) throw new ApiError(404, 'NOT_FOUND');
    const { session } = viewer;
    const stream = streamOf(session);
    // Browsers may ask again at once, and give up on a playlist that hasn't changed.
    if (viewer.seen === stream.count()) await wait(stream.msToNext() + 20);
    viewer.seen = stream.count();
    const type = 'application/vnd.apple.mpegurl';
    return new Reply(200, stream.playlist(session.endedAt !== null), { 'content-type': type });
  });

  liveSessions.onChange((session) => {
    streams.get(session)?.play(filmOf(session));
    hosted.send(SERVICE, 'call', recordOf(session));
  });
};
export default video;
