import type { Feature } from '../feature';

const WAIT_MS = 25_000;

/** What the hosted services have to tell the app, all over one long request. */
const events: Feature = ({ world, routes }) => {
  routes.get('/services/events', ({ query }) =>
    world.hosted.after(Number(query.get('since') ?? -1), WAIT_MS),
  );
};
export default events;
