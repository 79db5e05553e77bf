import { useState } from 'react';
import { useGetAsyncStorageData, useSetAsyncStorageData } from './asyncStorageHooks';
import { ASYNC_STORAGE_BOOLEAN } from './storageKeys';

/** For an explanation that each device shows until its user has closed it. */
export function useFirstTime(key: string) {
  const { data: seen, isSuccess: isRead } = useGetAsyncStorageData(key);
  const { mutate: storeSeen } = useSetAsyncStorageData(key);
  const [isOver, setIsOver] = useState(false);
  return {
    isFirstTime: isRead && !isOver && seen !== ASYNC_STORAGE_BOOLEAN.TRUE,
    endFirstTime: () => {
      setIsOver(true);
      storeSeen(ASYNC_STORAGE_BOOLEAN.TRUE);
    },
  };
}
