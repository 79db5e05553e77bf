import { ASYNC_STORAGE_KEY, useFirstTime } from '@/core/storage';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';

/** What pins are for, on each visit until the fan closes it. */
export function usePinTooltip() {
  const isInFront = useIsInFront();
  const { isFirstTime, endFirstTime } = useFirstTime(ASYNC_STORAGE_KEY.IsPinTooltipSeen);
  return { isPinTooltipVisible: isInFront && isFirstTime, onClosePinTooltip: endFirstTime };
}
