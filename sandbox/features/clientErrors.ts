import type { Feature } from '../feature';
import { ApiError } from '../http/errors';

/** Takes the app's reports of its own failures. They can be read in the list of requests. */
const clientErrors: Feature = ({ routes }) => {
  routes.post(
    '/bff/v3/client-error-track',
    ({ body }) => {
      if (typeof body.type !== 'string') throw new ApiError(400, 'VALIDATION_ERROR');
    },
    { open: true, encrypted: true },
  );
};
export default clientErrors;
