import { create } from 'zustand';
import { onSignOut } from '@/core/session';

const COUNTED_WITHIN_MS = 60_000;

let end: ReturnType<typeof setTimeout> | undefined;

/**
 * The server may count a pack for the mission that buys one some time after it has handed out the cards.
 * Whoever pays for the mission again by then has paid twice.
 */
export const usePackCount = create(() => ({ isAwaited: false }));

export function endPackCount(): void {
  clearTimeout(end);
  usePackCount.setState({ isAwaited: false });
}
onSignOut(endPackCount);

export function awaitPackCount(): void {
  clearTimeout(end);
  usePackCount.setState({ isAwaited: true });
  end = setTimeout(endPackCount, COUNTED_WITHIN_MS);
}
