/*
 * Shows the tooltip until the stored flag says it was seen or the fan closes it.
 */
import { useState } from 'react';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageData,
  useSetAsyncStorageData,
} from '@/core/storage';

const SEEN = ASYNC_STORAGE_KEY.IsEtiquetteShotTooltipSeen;

/** Tells once on each device how a card is moved. */
export function useEtiquetteTooltip() {
  const { data, isPending } = useGetAsyncStorageData(SEEN);
  const { mutate: store } = useSetAsyncStorageData(SEEN);
  // Hides the tooltip at once on closing, without waiting for the stored value to be written and
  // read again.
  const [isClosed, setIsClosed] = useState(false);
  return {
    isTooltipVisible: !isPending && !isClosed && data !== ASYNC_STORAGE_BOOLEAN.TRUE,
    handleTooltipClose: () => {
      setIsClosed(true);
      store(ASYNC_STORAGE_BOOLEAN.TRUE);
    },
  };
}
