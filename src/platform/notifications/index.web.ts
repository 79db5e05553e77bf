import { simulatedPhone } from '../phone/simulatedPhone';
import type { Notifications } from './contract';

const SHOWN_FOR_MS = 8000;

/** A strip over the page, outside the app's own tree, as a phone shows it. */
export const notifications: Notifications = {
  show: ({ title, body, onPress }) => {
    const strip = document.createElement('button');
    strip.style.cssText =
      'position:fixed;z-index:9;top:12px;left:12px;right:12px;padding:14px 18px;border:0;border-radius:24px;background:#2b2930;color:#e6e0e9;font:14px/20px Roboto,system-ui,sans-serif;text-align:left;cursor:pointer';
    const heading = document.createElement('strong');
    heading.textContent = title;
    heading.style.display = 'block';
    strip.append(heading, body);
    strip.onclick = () => {
      strip.remove();
      simulatedPhone.appState('active');
      onPress?.();
    };
    document.body.append(strip);
    setTimeout(() => strip.remove(), SHOWN_FOR_MS);
  },
};
