import { createBilling } from './createBilling';
import { loadPlayStore } from './playStore';

export const billing = createBilling(loadPlayStore);
