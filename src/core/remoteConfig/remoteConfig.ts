import { firebase } from '@/core/cloudApp';
import { createRemoteConfig } from '@/platform/remoteConfig';
import type { RemoteConfig } from '@/platform/remoteConfig/contract';

let handle: RemoteConfig | undefined;

/** Built on the first call. Its settings are shared by all who use it. */
export function remoteConfig(): RemoteConfig {
  return (handle ??= createRemoteConfig(firebase().app.id));
}
