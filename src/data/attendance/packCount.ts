import { create } from 'zustand';
import { onSignOut } from '@/core/session';
import {
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
} from '@/core/storage';

const COUNTED_WITHIN_MS = 60_000;
const KEY = ASYNC_STORAGE_KEY.PackCountAwaitedSince;

let end: ReturnType<typeof setTimeout> | undefined;

/**
 * The server may count a pack for the mission that buys one some time after it has handed out the cards.
 * Whoever pays for the mission again by then has paid twice.
 */
export const usePackCount = create(() => ({ isAwaited: false }));

function stopWaiting(): void {
  clearTimeout(end);
  usePackCount.setState({ isAwaited: false });
}
onSignOut(stopWaiting);

function waitSince(time: number): void {
  const left = time + COUNTED_WITHIN_MS - Date.now();
  if (!(left > 0)) return;
  clearTimeout(end);
  usePackCount.setState({ isAwaited: true });
  end = setTimeout(stopWaiting, Math.min(left, COUNTED_WITHIN_MS));
}

export function awaitPackCount(): void {
  const now = Date.now();
  waitSince(now);
  void setLocalAsyncStorageData(KEY, String(now));
}

export function endPackCount(): void {
  stopWaiting();
  void setLocalAsyncStorageData(KEY, '');
}

/** For who has closed the app meanwhile. */
export const takeUpPackCount = async (): Promise<void> =>
  waitSince(Number(await getLocalAsyncStorageData(KEY)));
