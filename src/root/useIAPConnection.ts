import { useEffect } from 'react';
import { AppLogger } from '@/core/logger';
import { billing } from '@/platform/billing';

const failed = (error: unknown) =>
  AppLogger.error('Failed to initialize IAP connection globally', error);

/** Keeps the connection to the phone's store open for as long as the component is mounted. */
export function useIAPConnection(): void {
  useEffect(() => {
    billing.open().catch(failed);
    return () => {
      billing.end().catch((error: unknown) => AppLogger.warn('The store did not hang up', error));
    };
  }, []);
}
