import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';

/** Who is live when the sandbox starts. */
const onAir = new Set(['ondrel']);

const liveSessions: Feature = ({ routes }) => {
  routes.get('/bff/v3/live-sessions/on-air', ({ query }) => ({
    isOnAir: onAir.has(requireArtist(query.get('artistId')).id),
  }));
};
export default liveSessions;
