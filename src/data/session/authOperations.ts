import { ANALYTICS_EVENT_KEY, logAppsFlyerEvent, logEvent } from '@/core/analytics';
import type { ClientErrorType } from '@/core/api';
import { AuthStore, UserAuthState } from '@/core/session';
import { tokenContainer } from '@/core/tokens';
import type { Me } from '@/domain/user';
import { login } from '@/platform/login';
import { ArtistStore } from '@/stores';
import { Attempt } from './Attempt';
import { AuthErrorType } from './AuthErrorType';
import { chooseArtist } from './chooseArtist';
import { loadArtistList } from './currentUser';
import { getProfile } from './getProfile';
import { leaveDeletedAccount } from './leaveDeletedAccount';
import { getDeviceProfile, putUserProfile } from './usePutUserProfile';
import { userApi, type Registration } from './userApi';

/** An answer that takes longer is still welcome, but the launch screen does not wait for it. */
const START_LIMIT_MS = 20_000;

const setUserState = (userState: UserAuthState) => AuthStore.getState().setUserState(userState);

const profileToUserState = ({ isEligibleForWelcomeVossel }: Me): UserAuthState =>
  isEligibleForWelcomeVossel ? UserAuthState.USER_NEED_ONBOARDING : UserAuthState.USER_ONBOARDED;

/** The artist has to be there before the state is set: that shows the screens that need one. */
async function selectArtist(attempt: Attempt, profile: Me, userState: UserAuthState) {
  const artists = await loadArtistList();
  attempt.requireLatest();
  if (userState !== UserAuthState.USER_ONBOARDED) return;
  ArtistStore.getState().setSelectedArtistName(chooseArtist(profile, artists));
}

function stateAfter(failure: unknown): UserAuthState {
  if (failure === AuthErrorType.NEED_UPDATE_NICKNAME_BIRTH)
    return UserAuthState.USER_NEED_UPDATE_NICKNAME_BIRTH;
  if (failure === AuthErrorType.REQUIRE_SIGN_UP) return UserAuthState.USER_NEED_SIGNUP;
  return UserAuthState.USER_NO_DATA;
}

/**
 * Whoever has no account any more: the server finds none for a login whose session this phone still
 * holds. Who has only begun to sign up has had none yet.
 */
async function findDeletedUser(failure: unknown): Promise<string | null> {
  if (failure !== AuthErrorType.REQUIRE_SIGN_UP) return null;
  const owner = await tokenContainer.loadOwner();
  return owner === login.state.getState().user?.id ? owner : null;
}

/** Ends in a sign-in state, whatever happens on the way, unless another attempt begins. */
async function establishSession(attempt: Attempt, failureType: ClientErrorType): Promise<void> {
  try {
    const profile = await getProfile(attempt);
    const userState = profileToUserState(profile);
    await selectArtist(attempt, profile, userState);
    attempt.hadOutage = false;
    setUserState(userState);
  } catch (failure) {
    const deletedUser = failureType === 'CHECK_FAILED' ? await findDeletedUser(failure) : null;
    if (!attempt.isLatest) return;
    if (deletedUser) return await leaveDeletedAccount(deletedUser);
    const userState = stateAfter(failure);
    if (userState === UserAuthState.USER_NO_DATA) attempt.report(failureType, failure);
    setUserState(userState);
  } finally {
    attempt.end();
  }
}

/** Restores the session at start. */
export async function check(): Promise<void> {
  const attempt = Attempt.begin();
  const limit = setTimeout(() => {
    if (!attempt.isLatest) return;
    attempt.hadOutage = true;
    setUserState(UserAuthState.USER_NO_DATA);
  }, START_LIMIT_MS);
  await establishSession(attempt, 'CHECK_FAILED');
  clearTimeout(limit);
}

/** Makes a session of a login that the login service has just accepted. */
export const signIn = () => establishSession(Attempt.begin(), 'SIGN_IN_FAILED');

/** Opens an account and stores its session. A failure tells the caller what the server refused. */
export async function signUp(registration: Registration): Promise<void> {
  const attempt = Attempt.begin();
  try {
    const owner = login.state.getState().user?.id ?? '';
    const { data } = await userApi.postRegisterByPrivy(registration);
    await tokenContainer.startSession(data.credentials, owner, () => attempt.isLatest);
    attempt.requireLatest();
  } catch (failure) {
    attempt.report('SIGN_UP_FAILED', failure);
    throw failure;
  } finally {
    attempt.end();
  }
}

/** Brings in the user of a new or completed account. On a failure the state stays as it was. */
export async function synchronizeUserProfile(): Promise<void> {
  const attempt = Attempt.begin();
  try {
    const profile = await getProfile(attempt);
    const userState = profileToUserState(profile);
    await selectArtist(attempt, profile, userState);
    await putUserProfile(getDeviceProfile());
    attempt.requireLatest();
    setUserState(userState);
    logEvent(ANALYTICS_EVENT_KEY.COMPLETE_SIGNUP);
    logAppsFlyerEvent('af_complete_registration');
  } catch (failure) {
    attempt.report('SYNCHRONIZE_USER_PROFILE_FAILED', failure);
    throw failure;
  } finally {
    attempt.end();
  }
}
