import { simulatedPhone } from '../phone/simulatedPhone';
import { showAlert } from './systemAlert';
import type { Shell } from './contract';

export const shell: Shell = {
  alert: showAlert,
  exit: () => undefined,
  onBack: simulatedPhone.onBack,
  appState: simulatedPhone.currentAppState,
  onAppState: (handler) => simulatedPhone.events.on('appState', handler),
};
