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
  const setOpen = (isNowOpen: boolean) => {
    isOpen = isNowOpen;
    emit('connection', isOpen);
  };
  const open = () =>
    next(async () => {
      if (isOpen) return;
      await (await load()).open();
      setOpen(true);
    });

  const ask = <Answer>(question: (store: Store) => Promise<Answer>, ms: number) => {
    const answer = open().then(load).then(question);
    return withinTime(answer, ms).catch(timedOut);
  };

  return {
    on,
    open,
    end: () =>
      next(async () => {
        setOpen(false);
        await (await load()).end();
      }),
    fetchProducts: (ids) => ask((from) => from.fetchProducts(ids), READING_MS),
    fetchSubscriptions: (ids) => ask((from) => from.fetchSubscriptions(ids), READING_MS),
    fetchPurchases: () => ask((from) => from.fetchPurchases(), READING_MS),
    fetchPending: () => ask((from) => from.fetchPending(), READING_MS),
    requestProduct: (request) => ask((from) => from.requestProduct(request), TIME_LIMIT.acting),
    requestSubscription: (request) =>
      ask((from) => from.requestSubscription(request), TIME_LIMIT.acting),
    finishTransaction: (purchase, isConsumable) =>
      ask((from) => from.finishTransaction(purchase, isConsumable), TIME_LIMIT.acting),
  };
}
