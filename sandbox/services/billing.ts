import type { Feature } from '../feature';

const billing: Feature = ({ world, routes }) => {
  for (const operation of ['open', 'end']) {
    routes.post(
      `/services/billing/${operation}`,
      ({ body }) => world.hosted.record('billing', operation, body),
      { open: true },
    );
  }
};
export default billing;
