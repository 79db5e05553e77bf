import {
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  parseStoredJson,
  setLocalAsyncStorageData,
} from '@/core/storage';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';
import { keyValue } from '@/platform/keyValue';
import { inOrder } from '@/utils/inOrder';
import { isSameState, stateIn } from './returnLink';

/**
 * Any page or app can send a link that looks like X's answer, and would tie its own account to the fan for
 * good. So the phone remembers what the fan has asked for, even when it ends the app meanwhile.
 */
const KEY = ASYNC_STORAGE_KEY.AwaitedTwitterState;

interface AwaitedReturn {
  state: string;
  /** The mission that ends with the link, if there is one. */
  mission: AttendanceMissionParams;
}

/** To be called before X's page opens. Only the last page counts. */
export const awaitReturn = (redirectUrl: string, mission: AttendanceMissionParams) => {
  const awaited: AwaitedReturn = { state: stateIn(redirectUrl), mission };
  return setLocalAsyncStorageData(KEY, JSON.stringify(awaited));
};

/** What the fan waits for, if this is the answer to it. */
export async function findAwaited(returnedState: string): Promise<AwaitedReturn | undefined> {
  const stored = await getLocalAsyncStorageData(KEY);
  const awaited = parseStoredJson<AwaitedReturn | undefined>(stored, undefined);
  return awaited && isSameState(awaited.state, returnedState) ? awaited : undefined;
}

const oneByOne = inOrder();

/** Tells whether the fan waits for this answer, and ends the waiting: an answer counts once. */
export const acceptReturn = (returnedState: string): Promise<boolean> =>
  oneByOne(async () => {
    const isExpected = (await findAwaited(returnedState)) !== undefined;
    if (isExpected) await keyValue.remove(KEY);
    return isExpected;
  });
