import { compareVersions, validateStrict } from 'compare-versions';
import { useRemoteConfig } from '@/core/remoteConfig';
import { device } from '@/platform/device';

/** Points stay hidden in a version that the store has yet to approve. */
export function isReleased(version: string, deployedVersion: string | null): boolean {
  if (!deployedVersion || !validateStrict(deployedVersion) || !validateStrict(version)) return true;
  return compareVersions(deployedVersion, version) >= 0;
}

/** Whether the app shows anything about points. */
export function usePointUIVisibility() {
  const { data: deployedVersion } = useRemoteConfig({ key: 'deployed_version' });
  return { isPointUIVisible: isReleased(device.appVersion, deployedVersion) };
}
