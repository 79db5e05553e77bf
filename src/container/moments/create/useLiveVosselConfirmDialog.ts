/*
 * Keeps two states for as long as the page is mounted: whether the dialog is open, and whether its
 * box is ticked. The tick alone stores nothing; it takes the right button to do that.
 */
import { useState } from 'react';
import { ASYNC_STORAGE_BOOLEAN, ASYNC_STORAGE_KEY, useSetAsyncStorageData } from '@/core/storage';

/** Asks before the moment is created, unless the fan doesn't want to be asked again. */
export function useLiveVosselConfirmDialog({ createLiveVossel }: { createLiveVossel: () => void }) {
  const [isConfirmDialogVisible, setIsVisible] = useState(false);
  const [isConfirmDialogDoNotShowChecked, setIsChecked] = useState(false);
  const { mutate: storeDoNotShow } = useSetAsyncStorageData(
    ASYNC_STORAGE_KEY.IsLiveVosselConfirmDialogDoNotShow,
  );

  return {
    isConfirmDialogVisible,
    isConfirmDialogDoNotShowChecked,
    showConfirmDialog: () => setIsVisible(true),
    onPressDoNotShowClick: () => setIsChecked((isChecked) => !isChecked),
    // Drops the tick too, so that a later opening starts unticked.
    onPressLeftButton: () => {
      setIsVisible(false);
      setIsChecked(false);
    },
    // Creation starts without looking at how the storing went.
    onPressRightButton: () => {
      setIsVisible(false);
      if (isConfirmDialogDoNotShowChecked) storeDoNotShow(ASYNC_STORAGE_BOOLEAN.TRUE);
      createLiveVossel();
    },
  };
}
