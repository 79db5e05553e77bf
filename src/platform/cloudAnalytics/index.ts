import { createReporter } from '../hosted/reporter';
import type { CloudAnalytics } from './contract';

const send = createReporter('cloud-analytics');

/** For the app with this id. */
export function connectCloudAnalytics(appId: string): CloudAnalytics {
  const setUserProperties = (properties: Record<string, string>) =>
    send('set-user-properties', { appId, properties });
  return {
    setUserProperty: (name, value) => setUserProperties({ [name]: value }),
    setUserProperties,
  };
}
