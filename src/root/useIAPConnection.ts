import { useEffect } from 'react';
import { afterFirstScreen } from '@/core/firstScreen';
import { AppLogger } from '@/core/logger';
import { billing } from '@/platform/billing';

const failed = (error: unknown) =>
  AppLogger.error('Failed to initialize IAP connection globally', error);

/** No start needs the desk. What is paid for before it opens, it finds at the store. */
async function openPurchaseDesk(): Promise<void> {
  const { purchaseDesk } = await import('@/data/purchases');
  purchaseDesk.open();
}

/** Keeps the connection to the phone's store open for as long as the component is mounted. */
export function useIAPConnection(): void {
  useEffect(() => {
    billing.open().catch(failed);
    afterFirstScreen(() => void openPurchaseDesk().catch(failed));
    return () => {
      billing.end().catch((error: unknown) => AppLogger.warn('The store did not hang up', error));
    };
  }, []);
}
