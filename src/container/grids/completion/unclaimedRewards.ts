import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { lastingList } from '@/data';
import type { GridCompletion } from '@/domain/grids';

/** A grid that was given its cards, and whose result the fan has not seen. */
export interface UnclaimedReward extends GridCompletion {
  gridId: number;
  /** Whose grid it is. */
  artistId: string;
  resultPage: 'BasicGridComplete' | 'UnitGridResultScreen';
  /** Missing until the server has said that it took the cards. */
  gridStatusId?: number | string;
  /** When the server was asked to take the cards. */
  askedAt?: number;
  /** The reward has arrived, and only the result is still to be shown. */
  isClaimed?: boolean;
}

/** Key of the requests that complete a grid and claim its reward. */
export const GRID_REWARD = ['grid-reward'];

const list = lastingList<UnclaimedReward>(ASYNC_STORAGE_KEY.UnclaimedGridRewards, ({ slots }) =>
  Boolean(slots?.length),
);

const logFailure = (failure: unknown) => AppLogger.error('Rewards of grids', failure);

/** Tells completed grids apart: no card is in two of them. */
export const firstCardOf = ({ slots }: GridCompletion): number => slots[0]!.tokenIdToUse;

/** What this phone still has to claim for its users, and to show them. It outlives the app and a sign-out. */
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
  markClaimed: (gridStatusId: number | string) =>
    list
      .change((all, user) =>
        all.map((one) =>
          one.owner === user && one.gridStatusId === gridStatusId
            ? { ...one, isClaimed: true }
            : one,
        ),
      )
      // The next grid asks again, and hears that the reward has arrived.
      .catch(logFailure),

  /** Only of whoever is signed in. Tells whether it was still there: another page may have seen to it. */
  take: async (reward: UnclaimedReward): Promise<boolean> => {
    let isThere = false;
    const change = list.change((all, user) => {
      const others = all.filter(
        (one) => one.owner !== user || firstCardOf(one) !== firstCardOf(reward),
      );
      isThere = others.length < all.length;
      return others;
    });
    await change.catch(logFailure);
    return isThere;
  },

  /**
   * What a grid of the artist has to see to for whoever is signed in: first what belongs there, and then what
   * has not been claimed elsewhere. Cards that may never be taken come after those that were.
   */
  first: async (artistId: string): Promise<UnclaimedReward | undefined> => {
    const own = await list.own();
    const ofArtist = own.filter((one) => one.artistId === artistId);
    return (
      ofArtist.find(({ gridStatusId }) => gridStatusId) ??
      ofArtist[0] ??
      own.find(({ isClaimed }) => !isClaimed)
    );
  },
};
