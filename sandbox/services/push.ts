import { randomBytes } from 'node:crypto';
import { ApiError } from '../http/errors';
import type { Feature } from '../feature';

const CLOUD = 'cloud-push';
const AUDIENCE = 'push-audience';

/** The phone's cloud messaging, and the service that sends pushes to audiences. */
const push: Feature = ({ world, routes }) => {
  const tokens = new Map<string, string>();
  const newToken = () => `push_${randomBytes(16).toString('base64url')}`;

  routes.post(`/services/${CLOUD}/get-token`, ({ body }) => {
    const device = String(body.deviceId);
    const token = tokens.get(device) ?? newToken();
    tokens.set(device, token);
    return { token };
  });
  routes.post(`/services/${CLOUD}/delete-token`, ({ body }) => {
    tokens.delete(String(body.deviceId));
    world.hosted.record(CLOUD, 'delete-token', body);
  });

  routes.post(`/services/${AUDIENCE}/:operation`, ({ params, body }) => {
    world.hosted.record(AUDIENCE, params.operation!, body);
    return params.operation === 'set-external-id' ? { push: { success: true } } : {};
  });

  /**
   * Sends `{ title, body, data }` through cloud messaging, or `{ title, body, launchURL }` through the
   * audience service. `{ newToken: true }` replaces the device's token instead.
   */
  routes.post('/sandbox/push', ({ body }) => {
    const { title, body: text, data = {}, launchURL, newToken: isNewToken } = body;
    if (isNewToken) {
      const token = newToken();
      for (const device of tokens.keys()) tokens.set(device, token);
      return world.hosted.send(CLOUD, 'token', { token });
    }
    if (typeof data !== 'object') throw new ApiError(400, 'VALIDATION_ERROR');
    if (body.service === AUDIENCE || launchURL !== undefined) {
      return world.hosted.send(AUDIENCE, 'message', { title, body: text, launchURL });
    }
    const notification = title === undefined ? null : { title, body: text };
    world.hosted.send(CLOUD, 'message', { notification, data });
  });
};
export default push;
