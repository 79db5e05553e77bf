/*
 * Reads the stored pins when the component mounts, posts each as a favourite, and then sets a flag
 * that ends later runs early.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
} from '@/core/storage';
import { parseStoredJson } from '@/core/storage/storedJson';
import { usePostFavorite } from '@/data/cards';
import { uploadLocalPins } from './uploadLocalPins';

/** Once in the life of an installation. */
export function useUploadLocalPins(): void {
  const { postFavorite } = usePostFavorite();

  const upload = useEffectEvent(async () => {
    const { IsPinedVosselMigrated, PinedVossel } = ASYNC_STORAGE_KEY;
    const isDone = await getLocalAsyncStorageData(IsPinedVosselMigrated);
    if (isDone === ASYNC_STORAGE_BOOLEAN.TRUE) return;
    const stored = await getLocalAsyncStorageData(PinedVossel);
    // An empty list uploads nothing and counts as done, so the flag is set at once.
    const pins = parseStoredJson<{ collectionId: string }[]>(stored, []);
    const isUploaded = await uploadLocalPins(pins, (collectionId) =>
      postFavorite({ collectionId, isFavorite: true }),
    );
    // Without the flag the next run posts the whole list again, pins that went through included.
    if (isUploaded) {
      await setLocalAsyncStorageData(IsPinedVosselMigrated, ASYNC_STORAGE_BOOLEAN.TRUE);
    }
  });
  useEffect(() => void upload(), []);
}
