import { createReporter } from '../hosted/reporter';
import { keyValue } from '../keyValue';
import type { ProductAnalytics } from './contract';

const STORED_UNDER = 'PRODUCT_ANALYTICS_ID';

let logging = false;
const send = createReporter('product-analytics', (count) => {
  if (logging) console.debug(`Product analytics lost ${count} reports`);
});

const newId = () =>
  `device-${Array.from({ length: 4 }, () => Math.random().toString(36).slice(2, 8)).join('')}`;

const keep = async (id: string) => {
  await keyValue.set(STORED_UNDER, id).catch(() => undefined);
  return id;
};
const restore = async () => (await keyValue.get(STORED_UNDER).catch(() => null)) ?? keep(newId());

/** Every report waits for its place here, so that it goes out under the id of its moment. */
let distinctId: Promise<string> | undefined;
const currentId = () => (distinctId ??= restore());

function report(operation: string, body: Record<string, unknown>) {
  void currentId().then((id) => send(operation, { distinctId: id, ...body }));
}

export const productAnalytics: ProductAnalytics = {
  init: ({ token, automaticEvents }) => report('init', { project: token, automaticEvents }),
  setLoggingEnabled: (enabled) => {
    logging = enabled;
  },
  track: (name, properties) => report('track', { name, properties }),
  identify: (id) => {
    distinctId = currentId().then(() => keep(id));
    report('identify', {});
  },
  setUserProperty: (name, value) => report('set-user-property', { name, value }),
  reset: () => {
    report('reset', {});
    distinctId = currentId().then(() => keep(newId()));
  },
  getDistinctId: currentId,
};
