import type { Feature } from '../feature';

const social: Feature = ({ world, routes }) => {
  routes.post(
    '/services/social/initialize',
    ({ body }) => world.hosted.record('social', 'initialize', body),
    { open: true },
  );
};
export default social;
