import { create } from 'zustand';
import { onSignOut } from '@/core/session';
import {
  ASYNC_STORAGE_KEY,
  getLocalAsyncStorageData,
  setLocalAsyncStorageData,
} from '@/core/storage';

const COUNTED_WITHIN_MS = 60_000;

/** Of a pack whose cards the server may have handed out, though its answer got lost: it counts for any. */
const UNKNOWN_ARTIST = '';

const keyOf = (artistId: string) => `${ASYNC_STORAGE_KEY.PackCountAwaitedSince}_${artistId}`;

/**
 * The server may count a pack for the mission that buys one some time after it has handed out the cards.
 * Whoever pays for the mission again by then has paid twice. This is since when it is awaited, by artist.
 */
const useAwaitedSince = create<Partial<Record<string, number>>>(() => ({}));
onSignOut(() => useAwaitedSince.setState({}, true));

const isAwaitedBy = (artistId: string) => (since: Partial<Record<string, number>>) =>
  Boolean(since[artistId] ?? since[UNKNOWN_ARTIST]);

/** Whether a pack is still to be counted for the artist's mission. */
export const useIsPackUncounted = (artistId: string) => useAwaitedSince(isAwaitedBy(artistId));

function waitSince(artistId: string, time: number): void {
  const left = time + COUNTED_WITHIN_MS - Date.now();
  if (!(left > 0)) return;
  useAwaitedSince.setState({ [artistId]: time });
  const stopWaiting = () => {
    // Another pack may have been bought since.
    if (useAwaitedSince.getState()[artistId] === time) forgetUncountedPack(artistId);
  };
  setTimeout(stopWaiting, Math.min(left, COUNTED_WITHIN_MS));
}

export function noteUncountedPack(artistId = UNKNOWN_ARTIST): void {
  const now = Date.now();
  waitSince(artistId, now);
  void setLocalAsyncStorageData(keyOf(artistId), String(now));
}

export function forgetUncountedPack(artistId: string): void {
  useAwaitedSince.setState({ [artistId]: undefined });
  void setLocalAsyncStorageData(keyOf(artistId), '');
}

/** Also for who has closed the app meanwhile. Tells whether a pack is still to be counted. */
export async function isPackUncounted(artistId: string): Promise<boolean> {
  for (const id of [artistId, UNKNOWN_ARTIST]) {
    waitSince(id, Number(await getLocalAsyncStorageData(keyOf(id))));
  }
  return isAwaitedBy(artistId)(useAwaitedSince.getState());
}
