import { AuthStore } from '@/core/session';
import { ASYNC_STORAGE_KEY } from '@/core/storage/storageKeys';
import { credentials } from '@/platform/credentials';
import { createMutex } from './createMutex';

const { UserAccessToken, UserRefreshToken } = ASYNC_STORAGE_KEY;
const TOKEN_OWNER = 'USER_TOKEN_OWNER';

const mutex = createMutex();

async function alone<Result>(work: () => Promise<Result> | Result): Promise<Result> {
  await mutex.lock();
  try {
    return await work();
  } finally {
    mutex.unlock();
  }
}

const keepInMemory = (tavioToken: string | null) => AuthStore.setState({ tavioToken });

async function saveAccessToken(token: string) {
  await credentials.set(UserAccessToken, token);
  keepInMemory(token);
}

/**
 * The one holder of the access and the refresh token. Its operations run one at a time, in the order
 * of the calls; a failure of the storage reaches the caller. None may call another from inside.
 */
export const tokenContainer = {
  setToken: (token: string) => alone(() => keepInMemory(token)),
  getToken: () => alone(() => AuthStore.getState().tavioToken),
  loadToken: () => alone(() => credentials.get(UserAccessToken)),
  saveToken: (token: string) => alone(() => saveAccessToken(token)),
  loadRefreshToken: () => alone(() => credentials.get(UserRefreshToken)),
  saveRefreshToken: (token: string) => alone(() => credentials.set(UserRefreshToken, token)),

  /** The user of the login service for whom the stored pair was given. */
  loadOwner: () => alone(() => credentials.get(TOKEN_OWNER)),

  /**
   * Stores the pair of a new session. `isWanted` is asked when the holder is free, since the user may
   * have signed out while the server answered; false means that nothing was stored.
   */
  startSession: (
    pair: { accessToken: string; refreshToken: string },
    owner: string,
    isWanted: () => boolean,
  ): Promise<boolean> =>
    alone(async () => {
      if (!isWanted()) return false;
      // First, so that a failure on the way never leaves one user's token under another's name.
      await credentials.remove(UserAccessToken);
      await credentials.set(TOKEN_OWNER, owner);
      await credentials.set(UserRefreshToken, pair.refreshToken);
      await saveAccessToken(pair.accessToken);
      return true;
    }),

  /**
   * Stores the pair that the server gave for a refresh token. False, and nothing stored, when that
   * token is no longer the stored one: the user has signed out, or somebody else has signed in.
   */
  replaceTokens: (
    exchanged: string,
    pair: { accessToken: string; refreshToken: string },
  ): Promise<boolean> =>
    alone(async () => {
      if ((await credentials.get(UserRefreshToken)) !== exchanged) return false;
      // First, since the one before it is spent by now.
      await credentials.set(UserRefreshToken, pair.refreshToken);
      await saveAccessToken(pair.accessToken);
      return true;
    }),

  /** For the end of a session. */
  clearTokens: () =>
    alone(async () => {
      keepInMemory(null);
      await credentials.remove(UserAccessToken);
      await credentials.remove(UserRefreshToken);
      await credentials.remove(TOKEN_OWNER);
    }),
};
