import { inOrder } from '../inOrder';
import type { Billing } from './contract';

const next = inOrder();

export const billing: Billing = {
  open: () =>
    next(async () => {
      const { initConnection } = await import('expo-iap');
      await initConnection();
    }),
  end: () =>
    next(async () => {
      const { endConnection } = await import('expo-iap');
      await endConnection();
    }),
};
