import { inOrder } from '@/utils/inOrder';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { withinTime } from '@/utils/withinTime';
import { createEvents, type Events } from '../events';
import { BillingError } from './BillingError';
import type { Billing, BillingEvents } from './contract';

type Store = Omit<Billing, 'on'>;

/** Also has the store's purchases and errors emitted from then on. */
export type LoadStore = (emit: Events<BillingEvents>['emit']) => Promise<Store>;

/** The store answers from the phone's memory. Pages wait for its prices, so it gets less time than a server. */
const READING_MS = TIME_LIMIT.reading / 2;

/** The store's service has restarted, and the connection is gone with it. */
const LOST = ['E_SERVICE_DISCONNECTED', 'E_CONNECTION_CLOSED', 'E_NOT_PREPARED'];
/** Asked for purchases, the store's library says no more than that something is wrong with the service. */
const PERHAPS_LOST = [...LOST, 'E_SERVICE_ERROR', 'E_SERVICE_UNAVAILABLE'];

const failedWith = (failure: unknown, codes: readonly string[]) =>
  failure instanceof BillingError && codes.includes(failure.code);

const timedOut = (failure: unknown): never => {
  throw failure instanceof BillingError
    ? failure
    : new BillingError('E_SERVICE_TIMEOUT', String(failure));
};

/** The store is loaded when it is first used, because no first screen needs it. */
export function createBilling(loadStore: LoadStore): Billing {
  const { on, emit } = createEvents<BillingEvents>();
  const next = inOrder();
  let store: Promise<Store> | undefined;
  let isOpen = false;

  const load = () => (store ??= loadStore(emit));
  const open = () =>
    next(async () => {
      if (isOpen) return;
      await withinTime((await load()).open(), TIME_LIMIT.reading);
      isOpen = true;
    });

  const openAnew = () => {
    isOpen = false;
    return open();
  };

  const ask = <Answer>(question: (store: Store) => Promise<Answer>, ms: number) => {
    const answer = open().then(load).then(question);
    return withinTime(answer, ms).catch(timedOut);
  };

  /** Over a new connection it asks once more, as only questions without consequences may be. */
  const read = <Answer>(question: (store: Store) => Promise<Answer>) =>
    ask(
      (from) =>
        question(from).catch((failure: unknown) => {
          if (!failedWith(failure, PERHAPS_LOST)) throw failure;
          return openAnew().then(() => question(from));
        }),
      READING_MS,
    );

  const mend = (failure: unknown) => {
    if (failedWith(failure, LOST)) openAnew().catch(() => undefined);
  };
  const act = (action: (store: Store) => Promise<void>) =>
    ask(action, TIME_LIMIT.acting).catch((failure: unknown) => {
      mend(failure);
      throw failure;
    });
  // The store has taken the request for a purchase by then.
  on('error', mend);

  return {
    on,
    open,
    end: () =>
      next(async () => {
        isOpen = false;
        await (await load()).end();
      }),
    fetchProducts: (ids) => read((from) => from.fetchProducts(ids)),
    fetchSubscriptions: (ids) => read((from) => from.fetchSubscriptions(ids)),
    fetchPurchases: () => read((from) => from.fetchPurchases()),
    fetchPending: () => read((from) => from.fetchPending()),
    requestProduct: (request) => act((to) => to.requestProduct(request)),
    requestSubscription: (request) => act((to) => to.requestSubscription(request)),
    finishTransaction: (purchase, isConsumable) =>
      act((to) => to.finishTransaction(purchase, isConsumable)),
  };
}
