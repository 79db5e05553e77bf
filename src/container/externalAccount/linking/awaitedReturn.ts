import {
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
} from '@/core/storage';
import { keyValue } from '@/platform/keyValue';
import { inOrder } from '@/utils/inOrder';
import { isSameState, stateIn } from './returnLink';

/**
 * Any page or app can send a link that looks like X's answer, and would tie its own account to the fan for
 * good. So the phone remembers what the fan has asked for, even when it ends the app meanwhile.
 */
const KEY = ASYNC_STORAGE_KEY.AwaitedTwitterState;

/** To be called before X's page opens. Only the last page counts. */
export const awaitReturn = (redirectUrl: string) =>
  setLocalAsyncStorageData(KEY, stateIn(redirectUrl));

export async function isAwaited(returnedState: string): Promise<boolean> {
  const sent = await getLocalAsyncStorageData(KEY);
  return sent !== null && isSameState(sent, returnedState);
}

const oneByOne = inOrder();

/** Tells whether the fan waits for this answer, and ends the waiting: an answer counts once. */
export const acceptReturn = (returnedState: string): Promise<boolean> =>
  oneByOne(async () => {
    const isExpected = await isAwaited(returnedState);
    if (isExpected) await keyValue.remove(KEY);
    return isExpected;
  });
