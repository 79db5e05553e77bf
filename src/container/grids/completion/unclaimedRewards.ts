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

/** Key of the requests that complete a grid and claim its reward. */
export const GRID_REWARD = ['grid-reward'];

const KEY = ASYNC_STORAGE_KEY.UnclaimedGridRewards;
const next = inOrder();

/** Damaged notes are left out: they must not keep the fan from completing further grids. */
async function read(): Promise<Kept[]> {
  const kept = parseStoredJson<unknown>(await getLocalAsyncStorageData(KEY), []);
  return Array.isArray(kept) ? kept.filter((one: Kept | null) => one?.slots?.length) : [];
}
const write = (rewards: Kept[]) => setLocalAsyncStorageData(KEY, JSON.stringify(rewards));

/** Tells completed grids apart: no card is in two of them. */
export const firstCardOf = ({ slots }: GridCompletion): number => slots[0]!.tokenIdToUse;

/** What this phone still has to claim for its users. It outlives the app and a sign-out. */
export const unclaimedRewards = {
  /** Takes the place of what was kept for the same cards. */
  keep: (reward: UnclaimedReward) =>
    next(async () => {
      const all = await read();
      const before = all.find((one) => firstCardOf(one) === firstCardOf(reward));
      // The server's answer may come when somebody else has signed in.
      const isAnswer = before && reward.gridStatusId;
      const owner = isAnswer ? before.owner : await tokenContainer.loadOwner();
      await write([...all.filter((one) => one !== before), { ...reward, owner }]);
    }),

  /** Only of whoever is signed in: what the server refuses them may still wait for somebody else. */
  remove: (isMeant: (reward: UnclaimedReward) => boolean) =>
    next(async () => {
      const user = await tokenContainer.loadOwner();
      await write((await read()).filter((one) => one.owner !== user || !isMeant(one)));
    }),

  /** The oldest one of whoever is signed in. */
  first: (): Promise<UnclaimedReward | undefined> =>
    next(async () => {
      const user = await tokenContainer.loadOwner();
      return (await read()).find(({ owner }) => owner === user);
    }),
};
