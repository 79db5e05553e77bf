import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import { useMimoraScreenUpdateStore } from '@/stores';

/**
 * Reads anew when the fan comes back from having liked, posted, reported or deleted something. The tabs
 * share one mark of that, and the fan's own page has another.
 */
export function useAfterEdit(page: 'tab' | 'my', refresh: () => void): void {
  const isInFront = useIsInFront();
  const { isEdited, isMyEdited, resetMainScreen, resetMyScreen } = useMimoraScreenUpdateStore();
  const isOld = page === 'my' ? isMyEdited : isEdited;
  const onReturn = useEffectEvent(() => {
    refresh();
    if (page === 'my') resetMyScreen();
    else resetMainScreen();
  });
  useEffect(() => {
    if (isInFront && isOld) onReturn();
  }, [isInFront, isOld]);
}
