import { simulatedPhone } from '../phone/simulatedPhone';
import type { Reachability } from './contract';

export const reachability: Reachability = {
  isConnected: () => simulatedPhone.isOnline() && navigator.onLine,
  onChange(handler) {
    const remove = simulatedPhone.events.on('online', handler);
    window.addEventListener('online', handler);
    window.addEventListener('offline', handler);
    return () => {
      remove();
      window.removeEventListener('online', handler);
      window.removeEventListener('offline', handler);
    };
  },
};
