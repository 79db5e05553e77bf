import { simulatedPhone } from '../phone/simulatedPhone';
import type { Links } from './contract';

const OWN_SCHEME = /^tavio:\/\//i;
const WEB_PAGE = /^https?:\/\//i;
const OTHER_APPS = /^(mailto|tel|sms|market|intent):/i;

export const links: Links = {
  getInitial: async () => simulatedPhone.initialLink(),
  onLink: (handler) => simulatedPhone.events.on('link', handler),
  canOpen: async (url) => [OWN_SCHEME, WEB_PAGE, OTHER_APPS].some((known) => known.test(url)),
  open: async (url) => {
    if (OWN_SCHEME.test(url)) return simulatedPhone.openLink(url);
    simulatedPhone.opened.push(url);
    // A phone would switch to the other app here. Only web pages have a place to go in a browser.
    if (WEB_PAGE.test(url)) window.open(url, '_blank', 'noopener');
  },
};
