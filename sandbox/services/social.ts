import type { Feature } from '../feature';

const social: Feature = ({ world, routes }) => {
  routes.post('/services/social/initialize', ({ body }) =>
    world.hosted.record('social', 'initialize', body),
  );
};
export default social;
