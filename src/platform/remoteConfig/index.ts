import { withinTime } from '@/utils/withinTime';
import { callService, onServiceEvent } from '../hosted/hostedService';
import { keyValue } from '../keyValue';
import type { RemoteConfig, RemoteConfigUpdate, RemoteConfigValue } from './contract';

type Values = Record<string, string>;

const SERVICE = 'remote-config';
const STORED_UNDER = 'REMOTE_CONFIG_ACTIVE_VALUES';
/** The first screen waits for the first fetch, so a silent network must not hold it for long. */
const TIMEOUT_MS = 5000;
const DEFAULT_INTERVAL_MS = 5 * 60 * 1000;

function toValue(text: string | undefined): RemoteConfigValue {
  const read =
    <Reading>(convert: (known: string) => Reading) =>
    () =>
      text === undefined ? null : convert(text);
  return {
    asString: read((known) => known),
    asBoolean: read((known) => /^(1|true|t|yes|y|on)$/i.test(known)),
    asNumber: read((known) => Number(known) || 0),
  };
}

/** The values that were active when the app last ran, for a start without a network. */
async function readStored(): Promise<Values> {
  try {
    return JSON.parse((await keyValue.get(STORED_UNDER)) ?? '{}') as Values;
  } catch {
    return {};
  }
}

export function createRemoteConfig(appId: string): RemoteConfig {
  let fetched: { values: Values; at: number } | undefined;
  let request: Promise<void> | undefined;
  let active: Values = {};
  let restored: Promise<void> | undefined;
  let interval = DEFAULT_INTERVAL_MS;

  const restore = () =>
    (restored ??= readStored().then((values) => {
      active = { ...values, ...active };
    }));

  async function ask() {
    const answer = callService<{ values: Values }>(SERVICE, 'fetch', { app: appId });
    const { values } = await withinTime(answer, TIMEOUT_MS);
    fetched = { values, at: Date.now() };
  }

  async function fetchValues(maxAgeMs: number) {
    await restore();
    if (fetched && Date.now() - fetched.at < maxAgeMs) return;
    request ??= ask().finally(() => (request = undefined));
    await request;
  }

  return {
    fetch: (maxAgeSeconds) => fetchValues(maxAgeSeconds * 1000),
    fetchAndActivate: async () => {
      await fetchValues(interval);
      if (!fetched || active === fetched.values) return;
      active = fetched.values;
      // A full storage costs the next start without a network its values, and nothing now.
      await keyValue.set(STORED_UNDER, JSON.stringify(active)).catch(() => undefined);
    },
    getValue: (key) => toValue(active[key]),
    onConfigUpdated: (listener) =>
      onServiceEvent<RemoteConfigUpdate>(SERVICE, 'updated', async (update) => {
        // A request on its way may have been answered before the update.
        await request?.catch(() => undefined);
        fetched = undefined;
        listener(update);
      }),
    setConfigSettings: ({ minimumFetchIntervalMillis = interval }) => {
      interval = minimumFetchIntervalMillis;
    },
  };
}
