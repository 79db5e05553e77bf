import { ASYNC_STORAGE_KEY, useFirstTime } from '@/core/storage';

/** What pins are for, on each visit until the fan closes it. */
export function usePinTooltip() {
  const { isFirstTime, endFirstTime } = useFirstTime(ASYNC_STORAGE_KEY.IsPinTooltipSeen);
  return { isPinTooltipVisible: isFirstTime, onClosePinTooltip: endFirstTime };
}
