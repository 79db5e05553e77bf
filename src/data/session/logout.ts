import { AppLogger } from '@/core/logger';
import { fcm, pushAudience } from '@/core/push';
import { UserAuthState } from '@/core/session';
import { tokenContainer } from '@/core/tokens';
import { audioPlayer } from '@/platform/audioPlayer';
import { credentials } from '@/platform/credentials';
import { keyValue } from '@/platform/keyValue';
import { login } from '@/platform/login';
import { reachability } from '@/platform/reachability';
import { webCookies } from '@/platform/webCookies';
import {
  AuthStore,
  FilterStore,
  SharedUIStore,
  SolvaneTransactionStore,
  SolvaneVotingStore,
  VosselStore,
  VosselVisualEffectStore,
} from '@/stores';
import { getQueryClient } from '../queryClient';
import { resetUser } from '../user/useGetMe';
import { Attempt } from './Attempt';
import { forgetAnalyticsIdentity } from './identity';

/** Starts a step that nobody waits for. Whether it works out is no reason to keep the user. */
async function start(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (failure) {
    AppLogger.error('A step of the sign-out failed', failure);
  }
}

function resetTavioStore() {
  SharedUIStore.getState().resetSharedUI();
  AuthStore.getState().resetAuth();
  SolvaneTransactionStore.getState().resetResultState();
  void start(resetUser);
  FilterStore.getState().resetFilter();
  VosselStore.getState().resetVossel();
  VosselVisualEffectStore.getState().setOriginalVossel(undefined);
  SolvaneVotingStore.getState().resetSolvaneTitle();
}

function endPushes() {
  void start(pushAudience.removeExternalId);
  void start(fcm().deleteToken);
}

/** Those who send pushes can't hear of a sign-out without a network, and would go on. */
async function endPushesOnceConnected() {
  let stopListening = () => {};
  await new Promise<void>((connected) => {
    stopListening = reachability.onChange(() => reachability.isConnected() && connected());
  });
  stopListening();
  const { userState, isSigningIn } = AuthStore.getState();
  // Whoever has signed in since has taken the phone over.
  if (userState === UserAuthState.USER_NO_DATA && !isSigningIn) endPushes();
}

/** Forgets the user, at once and also without a network. */
export function logout(): void {
  // Before everything else, so that a sign-in under way stores nothing after this.
  Attempt.endAll();
  endPushes();
  if (reachability.isConnected() === false) void start(endPushesOnceConnected);
  void start(forgetAnalyticsIdentity);
  void start(audioPlayer.reset);
  if (login.state.getState().user) void start(login.logout);
  void start(keyValue.clear);
  void start(tokenContainer.clearTokens);
  void start(credentials.clear);
  void start(webCookies.clear);
  resetTavioStore();
  getQueryClient().clear();
}
