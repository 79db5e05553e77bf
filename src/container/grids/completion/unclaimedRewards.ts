import {
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  parseStoredJson,
  setLocalAsyncStorageData,
} from '@/core/storage';
import { tokenContainer } from '@/core/tokens';
import type { GridCompletion } from '@/domain/grids';
import { inOrder } from '@/utils/inOrder';

/** A grid that was given its cards, and whose reward has not arrived. */
export interface UnclaimedReward extends GridCompletion {
  gridId: number;
  resultPage: 'BasicGridComplete' | 'UnitGridResultScreen';
  /** Missing until the server has said that it took the cards. */
  gridStatusId?: number | string;
}

type Kept = UnclaimedReward & { owner: string | null };

const KEY = ASYNC_STORAGE_KEY.UnclaimedGridRewards;
const next = inOrder();

const read = async () => parseStoredJson<Kept[]>(await getLocalAsyncStorageData(KEY), []);
const write = (rewards: Kept[]) => setLocalAsyncStorageData(KEY, JSON.stringify(rewards));

/** Tells completed grids apart: no card is in two of them. */
export const firstCardOf = ({ slots }: GridCompletion): number => slots[0]!.tokenIdToUse;

/** What this phone still has to claim for its users. It outlives the app and a sign-out. */
export const unclaimedRewards = {
  /** Takes the place of what was kept for the same cards. */
  keep: (reward: UnclaimedReward) =>
    next(async () => {
      const others = (await read()).filter((one) => firstCardOf(one) !== firstCardOf(reward));
      await write([...others, { ...reward, owner: await tokenContainer.loadOwner() }]);
    }),

  remove: (isMeant: (reward: UnclaimedReward) => boolean) =>
    next(async () => write((await read()).filter((one) => !isMeant(one)))),

  /** The oldest one of whoever is signed in. */
  first: (): Promise<UnclaimedReward | undefined> =>
    next(async () => {
      const user = await tokenContainer.loadOwner();
      return (await read()).find(({ owner }) => owner === user);
    }),
};
