import type { Feature } from '../feature';
import { requireArtist } from '../world/artists';
import { DAY } from '../world/clock';

/** Free turns that a fan holds when the sandbox starts. */
const FIRST_TICKETS: Record<string, number> = { vellora: 2 };
/** A turn whose card waits to be picked. */
const IN_PROGRESS: Record<string, string> = { ondrel: 'spin-1' };

/** Trading one card for another by luck. */
const spin: Feature = ({ world, routes }) => {
  routes.get('/bff/v3/spin/tickets/:artistId', ({ params }) => ({
    availableTicketsCount: FIRST_TICKETS[requireArtist(params.artistId).id] ?? 0,
    inProgressSpinId: IN_PROGRESS[requireArtist(params.artistId).id],
    nextReceiveAt: world.clock.iso(DAY / 3),
  }));
};
export default spin;
