import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';

/** Cards that people may claim for having been at an event. */
const eventRewards: Feature = ({ routes }) => {
  routes.get('/bff/v3/event-rewards/check', ({ person, query }) => ({
    isClaimable:
      person.email === 'fan@tavio.test' && requireArtist(query.get('artistId')).id === 'vellora',
  }));
};
export default eventRewards;
