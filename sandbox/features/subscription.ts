import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';

const subscription: Feature = ({ routes }) => {
  /** Without a status for whoever never was a member. */
  routes.get('/bff/v3/subscription', ({ person, query }) => ({
    status: person.memberships[requireArtist(query.get('artistId')).id],
  }));
};
export default subscription;
