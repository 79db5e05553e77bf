import type { Feature } from '../feature';

const crashReporting: Feature = ({ world, routes }) => {
  routes.post(
    '/services/crash-reporting/:operation',
    ({ params, body }) => world.hosted.record('crash-reporting', params.operation!, body),
    { open: true },
  );
};
export default crashReporting;
