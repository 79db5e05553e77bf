import { useEffect, useState } from 'react';
import { AppLogger } from '@/core/logger';
import { remoteConfig } from '@/core/remoteConfig';

/** Whether the artist's spin is on. Only the makers' own word switches it off. */
export function useSpinEnabled(artistId: string): boolean {
  const [isEnabled, setEnabled] = useState(true);

  useEffect(() => {
    let isCurrent = true;
    remoteConfig()
      .fetchAndActivate()
      .then(() => remoteConfig().getValue(`spin_enabled_${artistId}`).asString() !== 'false')
      .catch((error: unknown) => {
        AppLogger.error('Remote config fetch failed:', error);
        return true;
      })
      .then(
        (enabled) => isCurrent && setEnabled(enabled),
        () => undefined,
      );
    return () => {
      isCurrent = false;
    };
  }, [artistId]);

  return isEnabled;
}
