import { TIME_LIMIT } from '@/utils/timeLimit';
import type { ServiceUser } from '../chat/contract';
import { callService, isRefusal } from '../hosted/hostedService';
import type { VideoClient, VideoClientOptions } from './contract';
import { createCall } from './createCall';

const SERVICE = 'video';
const timeout = TIME_LIMIT.reading;

/** Begins with an anonymous user, for whom nothing connects until a real one comes. */
export function createVideoClient({ apiKey, log, onConnectFailure }: VideoClientOptions) {
  let user: ServiceUser | { type: 'anonymous' } | undefined = { type: 'anonymous' };
  let token: string | undefined;

  const forgetUser = () => {
    user = undefined;
    token = undefined;
  };

  const client: VideoClient = {
    get hasUser() {
      return user !== undefined;
    },
    connectUser: async (next, bearer) => {
      try {
        await callService(SERVICE, 'connect', { apiKey, user: next }, { bearer, timeout });
      } catch (failure) {
        onConnectFailure(failure, next);
        throw failure;
      }
      user = next;
      token = bearer;
    },
    disconnectUser: async () => {
      const bearer = token;
      forgetUser();
      if (bearer) await callService(SERVICE, 'disconnect', { apiKey }, { bearer, timeout });
      else log('debug', 'the anonymous user left');
    },
    call: (type, id) => {
      // Whoever joined also leaves, even when the user has been disconnected meanwhile.
      let bearer: string | undefined;
      return createCall(type, id, async (operation, call) => {
        if (operation === 'join') bearer = token;
        try {
          return await callService(SERVICE, operation, { apiKey, ...call }, { bearer, timeout });
        } catch (failure) {
          // The token has run out. Whoever keeps the connection up sees that nobody is connected.
          if (isRefusal(failure) && bearer === token) forgetUser();
          throw failure;
        }
      });
    },
  };
  return client;
}
