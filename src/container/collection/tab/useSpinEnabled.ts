/*
 * Asks the remote config for one flag per artist and keeps the answer as state. Only the text
 * 'false' turns the spin off; any other text, or a failed fetch, leaves it on.
 */
import { useEffect, useState } from 'react';
import { AppLogger } from '@/core/logger';
import { remoteConfig } from '@/core/remoteConfig';

async function readSpinEnabled(artistId: string): Promise<boolean> {
  try {
    await remoteConfig().fetchAndActivate();
    return remoteConfig().getValue(`spin_enabled_${artistId}`).asString() !== 'false';
  } catch (error) {
    AppLogger.error('Remote config fetch failed:', error);
    return true;
  }
}

/** Whether the artist's spin is on. Only the makers' own word switches it off. */
export function useSpinEnabled(artistId: string): boolean {
  const [isEnabled, setEnabled] = useState(true);

  useEffect(() => {
    // An answer for the last artist may come in after a change. The cleanup has marked it as
    // outdated by then, so it is dropped.
    let isCurrent = true;
    void readSpinEnabled(artistId).then((enabled) => {
      if (isCurrent) setEnabled(enabled);
    });
    return () => {
      isCurrent = false;
    };
  }, [artistId]);

  return isEnabled;
}
