import type { Channel } from '@/domain/channels';
import { isMember } from '@/domain/memberships/subscriptionList';
import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import { requireArtist } from '../world/artists';
import { DAY } from '../world/clock';
import { memberOf } from '../world/liveSessions';
import { requireShown } from '../world/visibility';

const STAY = 7 * DAY;

/** The channels of members, which memberships open. */
const channels: Feature = ({ world, routes, url }) => {
  routes.get('/bff/v3/channels', (request): Channel[] => {
    const { person, artist } = requireShown(world, request, 'connectedChannel');
    const joined = person.memberships[artist.id]?.channels;
    return artist.members.map(({ id, name, profileImage, colour }) => {
      const since = joined?.get(id);
      return {
        id,
        name,
        profileImageUrl: url + profileImage,
        primaryColorHex: colour,
        isConnected: since !== undefined,
        daysTogether: since ? Math.floor((world.clock.now() - Date.parse(since)) / DAY) : 0,
      };
    });
  });

  routes.post('/bff/v3/channels/connect', ({ person, body }) => {
    const artist = requireArtist(body.artistId);
    const membership = person.memberships[artist.id];
    const wanted = Array.isArray(body.artistMemberIds) ? body.artistMemberIds.map(Number) : [];
    if (!membership || !isMember(membership)) throw new ApiError(403, 'FORBIDDEN');
    if (!wanted.every((id) => artist.members.some((member) => member.id === id))) {
      throw new ApiError(404, 'ARTIST_MEMBER_NOT_FOUND');
    }
    const joined = wanted.map((id) => [id, world.clock.iso()] as const);
    const channels = new Map([...joined, ...membership.channels]);
    if (channels.size > membership.quantity) throw new ApiError(409, 'BAD_REQUEST');
    membership.channels = channels;
  });

  routes.post('/bff/v3/channels/:id/disconnect', ({ person, params }) => {
    const memberId = Number(params.id);
    const membership = person.memberships[memberOf({ memberId }).artist.id];
    const since = membership?.channels.get(memberId);
    if (!membership || !since) throw new ApiError(404, 'NOT_FOUND');
    if (Date.parse(since) + STAY > world.clock.now()) throw new ApiError(400, 'BAD_REQUEST');
    membership.channels = new Map([...membership.channels].filter(([id]) => id !== memberId));
  });
};
export default channels;
