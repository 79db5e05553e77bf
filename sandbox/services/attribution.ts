import type { Feature } from '../feature';

const SERVICE = 'attribution';

const attribution: Feature = ({ world, routes }) => {
  routes.post(`/services/${SERVICE}/init`, ({ body }) => {
    world.hosted.record(SERVICE, 'init', body);
    return { status: 'success' };
  });

  /** A campaign's link reaches the running app: `{ status, data: { deep_link_value } }`. */
  routes.post('/sandbox/campaign-link', ({ body }) =>
    world.hosted.send(SERVICE, 'deep-link', { status: 'FOUND', ...body }),
  );
};
export default attribution;
