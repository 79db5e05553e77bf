import { createReporter } from '../hosted/reporter';
import type { MarketingMessaging } from './contract';

const send = createReporter('marketing-messaging');

export const marketingMessaging: MarketingMessaging = {
  init: (account) => send('init', account),
  track: (name, properties) => send('track', { name, properties }),
  setUserId: (id) => send('set-user-id', { id }),
  setUserProperties: (properties) => send('set-user-properties', { properties }),
};
