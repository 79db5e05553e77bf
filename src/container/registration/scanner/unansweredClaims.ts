import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { lastingList } from '@/data';

const list = lastingList<{ serial: string }>(ASYNC_STORAGE_KEY.UnansweredCardClaims, ({ serial }) =>
  Boolean(serial),
);

const logFailure = (error: unknown) => AppLogger.error('Unanswered claims', error);

/**
 * The cards that the fan has tried to claim, and never heard about. If one of them turns out to be claimed,
 * only the answer got lost: with the network, or with the app that was closed meanwhile.
 */
export const unansweredClaims = {
  add: (serial: string) =>
    list
      .change((all, owner) => [...all.filter((one) => one.serial !== serial), { serial, owner }])
      .catch(logFailure),
  remove: (serial: string) =>
    list.change((all) => all.filter((one) => one.serial !== serial)).catch(logFailure),
  has: async (serial: string) =>
    (await list.own().catch(logFailure))?.some((one) => one.serial === serial) ?? false,
};
