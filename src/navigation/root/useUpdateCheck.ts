import { useEffect, useState } from 'react';
import { AppLogger } from '@/core/logger';
import { updater } from '@/platform/updater';
import { withinTime } from '@/utils/withinTime';

/** The launch screen waits for the answer, so a silent network must not hold it for long. */
const TIMEOUT_MS = 5000;

/** Whether the updater has answered, and whether it has a newer script bundle for this build. */
export function useUpdateCheck() {
  const [answer, setAnswer] = useState({ isAnswered: false, hasUpdate: false });

  useEffect(() => {
    withinTime(updater.check(), TIMEOUT_MS).then(
      (update) => setAnswer({ isAnswered: true, hasUpdate: update !== null }),
      (error: unknown) => {
        AppLogger.warn('The update check failed', error);
        setAnswer({ isAnswered: true, hasUpdate: false });
      },
    );
  }, []);

  return { ...answer, dropUpdate: () => setAnswer({ isAnswered: true, hasUpdate: false }) };
}
