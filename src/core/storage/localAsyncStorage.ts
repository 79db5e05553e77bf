import { AppLogger } from '@/core/logger';
import { keyValue } from '@/platform/keyValue';

/** The stored text, or null when there is none or the storage fails. */
export async function getLocalAsyncStorageData(key: string): Promise<string | null> {
  try {
    return await keyValue.get(key);
  } catch (error) {
    AppLogger.error(error);
    return null;
  }
}

/** Screens that read the key through the storage hooks don't see this write before they read again. */
export async function setLocalAsyncStorageData(key: string, value: string): Promise<void> {
  try {
    await keyValue.set(key, value);
  } catch (error) {
    AppLogger.error(error);
  }
}
