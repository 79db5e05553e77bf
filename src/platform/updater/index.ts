import * as Updates from 'expo-updates';
import type { Updater } from './contract';

/** `app.config.ts` names the endpoint, the certificate, and the fingerprint that bundles must fit. */
export const updater: Updater = {
  check: async () => {
    if (!Updates.isEnabled) return null;
    const { isAvailable } = await Updates.checkForUpdateAsync();
    if (!isAvailable) return null;
    return { downloadAndInstall: async () => (await Updates.fetchUpdateAsync()).isNew };
  },
  useProgress: () => Updates.useUpdates().downloadProgress ?? 0,
  reload: () => Updates.reloadAsync(),
  running: () => ({
    bundleId: Updates.updateId,
    channel: Updates.channel,
    fingerprint: Updates.runtimeVersion,
  }),
};
