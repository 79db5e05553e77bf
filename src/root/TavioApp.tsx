import { App } from './App';
import { I18nContainer } from './I18nContainer';

/** The updater runs in manual mode: only the root navigator asks it for a newer script bundle. */
export function TavioApp() {
  return (
    <I18nContainer>
      <App />
    </I18nContainer>
  );
}
