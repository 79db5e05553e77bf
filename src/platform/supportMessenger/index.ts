import { callService, serviceAddress } from '../hosted/hostedService';
import { links } from '../links';
import type { SupportMessenger } from './contract';

const SERVICE = 'support-messenger';

/** Names the conversation that `open` shows; empty while nobody is known. */
let session = '';
let boots = 0;

export const supportMessenger: SupportMessenger = {
  boot: async (user) => {
    const boot = ++boots;
    const answer = await callService<{ session: string }>(SERVICE, 'boot', { ...user });
    // Somebody else may have signed in meanwhile.
    if (boot === boots) session = answer.session;
  },
  shutdown: () => {
    boots += 1;
    session = '';
  },
  setLanguage: (language) =>
    void callService(SERVICE, 'language', { session, language }).catch(() => undefined),
  // This client draws none.
  hideLauncher: () => undefined,
  open: () => void links.open(`${serviceAddress(SERVICE, 'conversation')}?session=${session}`),
};
