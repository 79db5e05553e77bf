import type { LogSink, ServiceUser } from '../chat/contract';
import { callService } from '../hosted/hostedService';

const SERVICE = 'video';

export interface VideoClientOptions {
  apiKey: string;
  log: LogSink;
  /** Told of each connection that failed, with the failure and the user. */
  onConnectFailure(failure: unknown, user: ServiceUser): void;
}

export interface VideoClient {
  readonly hasUser: boolean;
  connectUser(user: ServiceUser, token: string): Promise<void>;
  disconnectUser(): Promise<void>;
}

/** Begins with an anonymous user, for whom nothing connects until a real one comes. */
export function createVideoClient({ apiKey, log, onConnectFailure }: VideoClientOptions) {
  let user: ServiceUser | { type: 'anonymous' } | undefined = { type: 'anonymous' };
  let token: string | undefined;

  const client: VideoClient = {
    get hasUser() {
      return user !== undefined;
    },
    connectUser: async (next, userToken) => {
      try {
        await callService(SERVICE, 'connect', { apiKey, user: next }, { bearer: userToken });
      } catch (failure) {
        onConnectFailure(failure, next);
        throw failure;
      }
      user = next;
      token = userToken;
    },
    disconnectUser: async () => {
      const bearer = token;
      user = undefined;
      token = undefined;
      if (bearer) await callService(SERVICE, 'disconnect', { apiKey }, { bearer });
      else log('debug', 'the anonymous user left');
    },
  };
  return client;
}
