import { useStore } from 'zustand';
import { login } from '@/platform/login';
import { Attempt } from './Attempt';
import { check, signIn, signUp, synchronizeUserProfile } from './authOperations';
import { updateProfile } from './currentUser';
import { leaveEndedSession } from './leaveDeletedAccount';
import { logout } from './logout';

const operations = {
  check,
  signIn,
  signUp,
  synchronizeUserProfile,
  logout,
  leaveEndedSession,
  updateProfile,
  /**
   * Whether the last sign-in failed because somebody did not answer. The next start may restore the
   * session, so it must not be ended.
   */
  mayStillBeSignedIn: () => Attempt.latestHadOutage(),
};

/** The session service. Every caller works on the same session. */
export function useAuth() {
  const isPrivyReady = useStore(login.state, ({ isReady }) => isReady);
  return { ...operations, isPrivyReady };
}
