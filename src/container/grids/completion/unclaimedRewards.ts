import {
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  parseStoredJson,
  setLocalAsyncStorageData,
} from '@/core/storage';
import { tokenContainer } from '@/core/tokens';
import { inOrder } from '@/utils/inOrder';

/** A completed grid whose cards are spent, and whose reward has not arrived. */
export interface UnclaimedReward {
  gridStatusId: number | string;
  editionId: number | string;
  resultPage: 'BasicGridComplete' | 'UnitGridResultScreen';
}

type Kept = UnclaimedReward & { owner: string | null };

const KEY = ASYNC_STORAGE_KEY.UnclaimedGridRewards;
const next = inOrder();

const read = async () => parseStoredJson<Kept[]>(await getLocalAsyncStorageData(KEY), []);
const write = (rewards: Kept[]) => setLocalAsyncStorageData(KEY, JSON.stringify(rewards));

/** What this phone still has to claim for its users. It outlives the app and a sign-out. */
export const unclaimedRewards = {
  add: (reward: UnclaimedReward) =>
    next(async () =>
      write([...(await read()), { ...reward, owner: await tokenContainer.loadOwner() }]),
    ),

  remove: (gridStatusId: UnclaimedReward['gridStatusId']) =>
    next(async () => write((await read()).filter((one) => one.gridStatusId !== gridStatusId))),

  /** The oldest one of whoever is signed in. */
  first: (): Promise<UnclaimedReward | undefined> =>
    next(async () => {
      const user = await tokenContainer.loadOwner();
      return (await read()).find(({ owner }) => owner === user);
    }),
};
