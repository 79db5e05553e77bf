/*
 * Reads a remote switch, which counts as off while it has no value.
 */
import { useRemoteConfig } from '@/core/remoteConfig';

export function usePointMenuVisibility() {
  const { data } = useRemoteConfig({ key: 'my_page_point_menu_visibility', type: 'boolean' });
  return { isPointMenuVisible: data ?? false };
}
