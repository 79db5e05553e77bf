import { useEffect, useEffectEvent } from 'react';
import { AppLogger } from '@/core/logger';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { sentMoments } from './sentMoments';
import { useBuyMoment } from './useBuyMoment';
import { useShowMoment } from './useShowMoment';

/**
 * For a page that opens: gives the fan a moment that they have paid for and not seen, of whichever broadcast.
 * Tells whether it is on its way.
 */
export function useShowUnseenMoment(): boolean {
  const { findUnseenMoment } = useBuyMoment();
  const [isShowing, show] = useOneAtATime(useShowMoment());
  useNoBackWhile(isShowing);

  const showUnseen = useEffectEvent(async () => {
    for (const liveSessionId of await sentMoments.sessions()) {
      const moment = await findUnseenMoment(liveSessionId).catch(() => undefined);
      if (moment) return show(moment);
    }
  });
  useEffect(() => {
    showUnseen().catch((failure: unknown) =>
      AppLogger.error('A moment that was paid for stays unseen for now', failure),
    );
  }, []);

  return isShowing;
}
