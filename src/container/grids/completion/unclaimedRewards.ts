import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { lastingList } from '@/data';
import type { GridCompletion } from '@/domain/grids';

/** A grid that was given its cards, and whose reward has not arrived. */
export interface UnclaimedReward extends GridCompletion {
  gridId: number;
  resultPage: 'BasicGridComplete' | 'UnitGridResultScreen';
  /** Missing until the server has said that it took the cards. */
  gridStatusId?: number | string;
}

/** Key of the requests that complete a grid and claim its reward. */
export const GRID_REWARD = ['grid-reward'];

const list = lastingList<UnclaimedReward>(ASYNC_STORAGE_KEY.UnclaimedGridRewards, ({ slots }) =>
  Boolean(slots?.length),
);

/** Tells completed grids apart: no card is in two of them. */
export const firstCardOf = ({ slots }: GridCompletion): number => slots[0]!.tokenIdToUse;

/** What this phone still has to claim for its users. It outlives the app and a sign-out. */
export const unclaimedRewards = {
  /** Takes the place of what was kept for the same cards. */
  keep: (reward: UnclaimedReward) =>
    list.change((all, user) => {
      const before = all.find((one) => firstCardOf(one) === firstCardOf(reward));
      // The server's answer may come when somebody else has signed in.
      const owner = before && reward.gridStatusId ? before.owner : user;
      return [...all.filter((one) => one !== before), { ...reward, owner }];
    }),

  /** Only of whoever is signed in: what the server refuses them may still wait for somebody else. */
  remove: (isMeant: (reward: UnclaimedReward) => boolean) =>
    list.change((all, user) => all.filter((one) => one.owner !== user || !isMeant(one))),

  /** The oldest one of whoever is signed in. */
  first: async (): Promise<UnclaimedReward | undefined> => (await list.own())[0],
};
