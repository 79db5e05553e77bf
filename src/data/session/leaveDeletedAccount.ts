import { MixpanelManager } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { AuthStore } from '@/core/session';
import { tokenContainer } from '@/core/tokens';
import { pictureCopies } from '@/platform/pictureCopies';
import { dropLastingEntries } from '../lastingList';
import { logout } from './logout';

/**
 * Signs out whoever the server has deleted. Of them the phone keeps nothing but their albums. The owner
 * is the login service's user for whom the session was given.
 */
export async function leaveDeletedAccount(owner: string | null): Promise<void> {
  const dropped = owner && dropLastingEntries(owner);
  logout();
  MixpanelManager.getInstance().reset();
  try {
    await Promise.all([dropped, pictureCopies.delete()]);
  } catch (failure) {
    AppLogger.error('Something of a deleted account may be left', failure);
  }
}

/** Clears what a session that has ended by itself left behind. */
export async function leaveEndedSession(): Promise<void> {
  if (!AuthStore.getState().isAccountGone) return logout();
  await leaveDeletedAccount(await tokenContainer.loadOwner());
}
