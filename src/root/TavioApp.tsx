import { PurchaseProvider } from '@/data/purchases/PurchaseProvider';
import { App } from './App';
import { I18nContainer } from './I18nContainer';

/**
 * The updater runs in manual mode: only the root navigator asks it for a newer script bundle.
 * Purchases stand outside the crash boundary, so that none is forgotten when the app mounts anew.
 */
export function TavioApp() {
  return (
    <PurchaseProvider>
      <I18nContainer>
        <App />
      </I18nContainer>
    </PurchaseProvider>
  );
}
