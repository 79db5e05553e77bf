import { randomBytes } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { Reply } from '../http/router';
import { callIdOf, callOf } from '../world/liveCalls';
import type { LiveSession, Show } from '../world/liveSessions';
import { LiveStream } from '../world/liveStream';
import { requireLiveUser } from '../world/liveTokens';

const SERVICE = 'video';

const films: Record<Show, string> = {
  camera: 'live-camera',
  landscape: 'live-landscape',
  screen: 'live-landscape',
  none: 'live-camera',
};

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

  const recordOf = (session: LiveSession) => callOf(session, liveSessions.isOnAir(session), url);
  const streamOf = (session: LiveSession) => {
    const stream = streams.get(session) ?? new LiveStream(films[session.show]);
    streams.set(session, stream);
    return stream;
  };
  const sessionOf = (callId: unknown) => {
    const session = liveSessions.all.find((one) => callIdOf(one) === callId);
    if (!session) throw new ApiError(404, 'CALL_NOT_FOUND');
    return session;
  };

  for (const operation of ['connect', 'disconnect']) {
    routes.post(`/services/${SERVICE}/${operation}`, ({ bearer }) =>
      hosted.record(SERVICE, operation, { user: requireLiveUser(bearer) }),
    );
  }

  routes.post(`/services/${SERVICE}/join`, ({ bearer, body }) => {
    const userId = requireLiveUser(bearer);
    const session = sessionOf(body.id);
    hosted.record(SERVICE, 'join', { user: userId, id: body.id });
    // Everybody gets an address of their own, which their player asks at its own pace.
    const path = `/services/${SERVICE}/streams/${randomBytes(12).toString('base64url')}/live.m3u8`;
    viewers.set(path, { session, seen: 0 });
    return { ...recordOf(session), stream: url + path };
  });

  routes.post(`/services/${SERVICE}/leave`, ({ bearer, body }) => {
    const userId = requireLiveUser(bearer);
    hosted.record(SERVICE, 'leave', { user: userId, id: body.id });
    viewers.delete(String(body.stream).slice(url.length));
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
    streams.get(session)?.play(films[session.show]);
    hosted.send(SERVICE, 'call', recordOf(session));
  });
};
export default video;
