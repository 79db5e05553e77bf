/*
 * Tells whether an artist has live sessions, lists them page by page, and lets the sandbox start
 * or end one. The routes share world.liveSessions, and both reading routes go through its listed
 * method. An artist is required for reading, while the control route finds a member by name across
 * all artists.
 */
import type { LiveSessionRecord } from '@/domain/liveSessions';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { textFor } from '../http/language';
import { artists, requireArtist } from '../world/artists';
import { hasJoined, memberOf } from '../world/liveSessions';

const V3 = '/bff/v3/live-sessions';

interface LivesControl {
  /** A member's name goes on air … */
  start?: string;
  title?: string;
  /** … or a session, by its id, goes off. */
  end?: number;
}

/** Who is on air. */
const liveSessions: Feature = ({ world, routes, url }) => {
  const lives = world.liveSessions;

  routes.get(`${V3}/on-air`, ({ query }) => ({
    isOnAir: lives.listed(requireArtist(query.get('artistId')).id).length > 0,
  }));

  routes.get(V3, (request): LiveSessionRecord[] => {
    const { query, person } = request;
    const artist = requireArtist(query.get('artistId'));
    const channelId = query.get('channelId');
    // Paging comes after the channel filter, so skip counts only the sessions of the channel asked
    // for. With skip=30 and no take, the slice runs from 30 up to, but not including, 60.
    const skip = Number(query.get('skip') ?? 0);
    return lives
      .listed(artist.id)
      .filter(({ memberId }) => channelId === null || memberId === Number(channelId))
      .slice(skip, skip + Number(query.get('take') ?? 30))
      .map((session) => {
        const { id, name, profileImage } = memberOf(session).member;
        return {
          id: session.id,
          title: textFor(request, session.title),
          thumbnailImage: url + session.thumbnailImage,
          channel: {
            id,
            name,
            profileImageUrl: url + profileImage,
            isConnected: hasJoined(person, session),
          },
        };
      });
  });

  routes.post('/sandbox/lives', ({ body }) => {
    const { start, title = 'Live, just now', end } = body as LivesControl;
    // Ending comes first, so one request can take a session off air and put the next one on. With
    // no start, the request is done after this.
    if (end !== undefined) lives.end(lives.byId(end));
    if (start === undefined) return undefined;
    // Upper and lower case don't matter, and the first member of that name in the order of the
    // artists wins.
    const member = artists
      .flatMap(({ members }) => members)
      .find(({ name }) => name.toLowerCase() === start.toLowerCase());
    if (!member) throw new ApiError(404, 'ARTIST_MEMBER_NOT_FOUND');
    return { id: lives.add({ memberId: member.id, title: { en: title } }).id };
  });
};
export default liveSessions;
