import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { lastingList } from '@/data';
import type { SpinId } from '@/domain/spin';
import { inOrder } from '@/utils/inOrder';

/** A round whose card may have left the fan, while the server has yet to spin. */
export interface OpenSpinRound {
  spinId: SpinId;
  /** Of the card. */
  tokenId: number;
  sentAt: number;
}

const list = lastingList<OpenSpinRound>(ASYNC_STORAGE_KEY.OpenSpinRounds, ({ spinId, tokenId }) =>
  Boolean(spinId && tokenId),
);

/** For all work on open rounds: a card that one of them gives up may be on its way in another. */
export const alone = inOrder();

/** What brings a fan's card, or the pick for it, back after a round was cut short. */
export const openSpinRounds = {
  own: list.own,

  /**
   * Before the card is sent. Tells whether an earlier attempt to send it is still open. Without the
   * entry nobody would miss the card, so a phone that can't store it rejects.
   */
  async add(round: Omit<OpenSpinRound, 'sentAt'>): Promise<boolean> {
    let isRepeated = false;
    await list.change((all, owner) => {
      const others = all.filter(({ tokenId }) => tokenId !== round.tokenId);
      isRepeated = others.length < all.length;
      return [...others, { ...round, sentAt: Date.now(), owner }];
    });
    const isStored = (await list.own()).some(({ spinId }) => spinId === round.spinId);
    if (!isStored) throw new Error('The phone could not note the round');
    return isRepeated;
  },

  /** Once the server has spun, or given the round up. An entry that stays is found ended next time. */
  remove: (spinId: SpinId) =>
    list
      .change((all) => all.filter((one) => one.spinId !== spinId))
      .catch((error: unknown) => AppLogger.error('An ended spin is still noted', error)),
};
