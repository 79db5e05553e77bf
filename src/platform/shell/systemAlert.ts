import { simulatedPhone } from '../phone/simulatedPhone';
import type { Shell } from './contract';

/**
 * The system's alert, which react-native-web leaves out. It stands outside the app's own tree, as on
 * a phone, and closes only through its button, after which the app decides whether to show it again.
 */
export const showAlert: Shell['alert'] = ({ title, message, button = 'OK', onPress }) => {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.style.cssText =
    'width:280px;border:0;border-radius:24px;padding:24px;background:#2b2930;color:#e6e0e9;font:14px/20px Roboto,system-ui,sans-serif';

  const heading = document.createElement('h2');
  heading.textContent = title;
  heading.style.cssText = 'margin:0 0 12px;font-size:20px;font-weight:500;line-height:28px';
  const text = document.createElement('p');
  text.textContent = message;
  text.style.cssText = 'margin:0 0 20px;white-space:pre-wrap';
  const confirm = document.createElement('button');
  confirm.textContent = button;
  confirm.style.cssText =
    'display:block;margin-left:auto;padding:10px 12px;border:0;background:none;color:#d0bcff;font:inherit;font-weight:500;cursor:pointer';
  const releaseBackKey = simulatedPhone.onBack(() => true);
  confirm.onclick = () => {
    releaseBackKey();
    dialog.remove();
    onPress();
  };

  dialog.append(heading, text, confirm);
  // Browsers have other ways to close a dialog, which can't all be prevented.
  dialog.addEventListener('close', () => dialog.showModal());
  document.body.append(dialog);
  dialog.showModal();
};
