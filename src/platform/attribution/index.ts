import { callService, onServiceEvent } from '../hosted/hostedService';
import { createReporter } from '../hosted/reporter';
import type { Attribution } from './contract';

const SERVICE = 'attribution';
const send = createReporter(SERVICE);

let customerUserId = '';
let isReady = false;
let isStarted = false;
let mustTellStart = false;
/** Events from before the service was ready and started. */
const early: (() => void)[] = [];

function proceed() {
  if (!isReady || !isStarted) return;
  if (mustTellStart) send('start', { customerUserId });
  mustTellStart = false;
  early.splice(0).forEach((tell) => tell());
}

export const attribution: Attribution = {
  init: async (options) => {
    const { status } = await callService<{ status: string }>(SERVICE, 'init', { ...options });
    isReady = true;
    proceed();
    return status;
  },
  setCustomerUserId: (id, onConfirmed) => {
    customerUserId = id;
    onConfirmed();
  },
  start: () => {
    isStarted = true;
    mustTellStart = true;
    proceed();
  },
  logEvent: (name, values) => {
    early.push(() => send('log-event', { customerUserId, name, values }));
    proceed();
  },
  onDeepLink: (handler) => onServiceEvent(SERVICE, 'deep-link', handler),
};
