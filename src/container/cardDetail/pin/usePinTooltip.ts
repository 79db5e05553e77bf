import { useState } from 'react';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageData,
  useSetAsyncStorageData,
} from '@/core/storage';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';

/** What pins are for, on each visit until the fan closes it. */
export function usePinTooltip() {
  const isInFront = useIsInFront();
  const { data: seen, isSuccess: isRead } = useGetAsyncStorageData(
    ASYNC_STORAGE_KEY.IsPinTooltipSeen,
  );
  const { mutate: storeSeen } = useSetAsyncStorageData(ASYNC_STORAGE_KEY.IsPinTooltipSeen);
  const [isClosed, setIsClosed] = useState(false);
  return {
    isPinTooltipVisible: isInFront && !isClosed && isRead && seen !== ASYNC_STORAGE_BOOLEAN.TRUE,
    onClosePinTooltip: () => {
      setIsClosed(true);
      storeSeen(ASYNC_STORAGE_BOOLEAN.TRUE);
    },
  };
}
