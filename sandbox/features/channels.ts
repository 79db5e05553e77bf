import type { Channel } from '@/domain/channels';
import type { Feature } from '../feature';
import { DAY } from '../world/clock';
import { requireShown } from '../world/visibility';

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
};
export default channels;
