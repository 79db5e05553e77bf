import { compareVersions, validateStrict } from 'compare-versions';
import { remoteConfigQuery, useRemoteConfig } from '@/core/remoteConfig';
import { device } from '@/platform/device';

/** Points stay hidden in a version that the store has yet to approve. */
export function isReleased(version: string, deployedVersion: string | null): boolean {
  if (!deployedVersion || !validateStrict(deployedVersion) || !validateStrict(version)) return true;
  return compareVersions(deployedVersion, version) >= 0;
}

const DEPLOYED_VERSION = { key: 'deployed_version' };

/** What `usePointUIVisibility` waits for. */
export const pointUIVisibilityQuery = remoteConfigQuery(DEPLOYED_VERSION);

/** Whether the app shows anything about points. */
export function usePointUIVisibility() {
  const { data: deployedVersion } = useRemoteConfig(DEPLOYED_VERSION);
  return { isPointUIVisible: isReleased(device.appVersion, deployedVersion) };
}
