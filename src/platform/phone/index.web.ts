import { letMouseDragLists } from './mouseAsFinger';
import { simulatedPhone } from './simulatedPhone';

declare global {
  interface Window {
    phone: typeof simulatedPhone;
  }
}

export const onOpenPage = simulatedPhone.onOpen;

/** Puts the phone's controls on `window.phone`, and its back key on Escape. */
export function installPhoneControls(): void {
  window.phone = simulatedPhone;
  // From pages that the app has opened outside itself.
  const fromBrowser = new BroadcastChannel('phone.links');
  fromBrowser.onmessage = ({ data }) => simulatedPhone.openLink(String(data));
  // `/?as=…&link=…` holds for one start: loading the page again goes on as the phone then is.
  if (location.pathname === '/') history.replaceState(null, '', location.pathname);
  window.addEventListener(
    'keydown',
    (event) => {
      if (event.key !== 'Escape' || event.isComposing) return;
      if (simulatedPhone.back()) event.preventDefault();
    },
    // On the way down, because text fields keep their keys to themselves.
    { capture: true },
  );
  letMouseDragLists();
}
