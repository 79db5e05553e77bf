import type { Feature } from '../feature';
import { ApiError } from '../http/errors';
import type { ApiRequest } from '../http/router';
import { isLiveTokenOf } from '../world/liveTokens';

/** The video service, as far as connecting goes. */
const live: Feature = ({ world, routes }) => {
  const admit = ({ bearer, body }: ApiRequest): string => {
    const id = String((body.user as { id?: string } | undefined)?.id ?? bearer.split('.')[0]);
    if (!isLiveTokenOf(bearer, id)) throw new ApiError(401, 'INVALID_TOKEN');
    return id;
  };

  for (const service of ['video']) {
    for (const operation of ['connect', 'disconnect', 'watch']) {
      routes.post(`/services/${service}/${operation}`, (request) => {
        const user = admit(request);
        const { type, id } = request.body;
        world.hosted.record(service, operation, { user, ...(id ? { type, id } : {}) });
      });
    }
  }
};
export default live;
