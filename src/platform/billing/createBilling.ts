import { inOrder } from '@/utils/inOrder';
import { createEvents, type Events } from '../events';
import { BillingError } from './BillingError';
import type { Billing, BillingEvents } from './contract';

type Store = Omit<Billing, 'on'>;

/** Also has the store's purchases and errors emitted from then on. */
export type LoadStore = (emit: Events<BillingEvents>['emit']) => Promise<Store>;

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

  return {
    on,
    open: () =>
      next(async () => {
        await (await load()).open();
        setOpen(true);
      }),
    end: () =>
      next(async () => {
        setOpen(false);
        await (await load()).end();
      }),
    fetchSubscriptions: async (productIds) => (await load()).fetchSubscriptions(productIds),
    requestSubscription: async (request) => {
      // A store that nobody listens to could not tell how the purchase ended.
      if (!isOpen) throw new BillingError('E_NOT_PREPARED');
      await (await load()).requestSubscription(request);
    },
    finishTransaction: async (purchase, isConsumable) =>
      (await load()).finishTransaction(purchase, isConsumable),
  };
}
