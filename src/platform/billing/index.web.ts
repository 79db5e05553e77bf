import { callService } from '../hosted/hostedService';
import { inOrder } from '../inOrder';
import type { Billing } from './contract';

const next = inOrder();

/** The browser has no store; the sandbox's stands in for it. */
export const billing: Billing = {
  open: () => next(() => callService('billing', 'open')),
  end: () => next(() => callService('billing', 'end')),
};
