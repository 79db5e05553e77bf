import { AppLogger } from '@/core/logger';
import { fcm, pushAudience } from '@/core/push';
import { tokenContainer } from '@/core/tokens';
import { audioPlayer } from '@/platform/audioPlayer';
import { credentials } from '@/platform/credentials';
import { keyValue } from '@/platform/keyValue';
import { login } from '@/platform/login';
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

/** Forgets the user, at once and also without a network. */
export function logout(): void {
  // Before everything else, so that a sign-in under way stores nothing after this.
  Attempt.endAll();
  void start(pushAudience.removeExternalId);
  void start(forgetAnalyticsIdentity);
  void start(audioPlayer.reset);
  if (login.state.getState().user) void start(login.logout);
  void start(keyValue.clear);
  void start(tokenContainer.clearTokens);
  void start(credentials.clear);
  resetTavioStore();
  void start(fcm().deleteToken);
  getQueryClient().clear();
}
