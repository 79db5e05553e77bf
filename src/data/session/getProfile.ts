import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { tokenContainer } from '@/core/tokens';
import type { Me } from '@/domain/user';
import { keyValue } from '@/platform/keyValue';
import { login } from '@/platform/login';
import { QUERY_KEYS } from '../constants/queryKeys';
import { serverCodeOf } from '../handleErrorResponse';
import { getQueryClient } from '../queryClient';
import type { Attempt } from './Attempt';
import { AuthErrorType } from './AuthErrorType';
import { loadArtistList, updateProfile } from './currentUser';
import { setAnalyticsIdentity } from './identity';
import { userApi, type LoginAnswer } from './userApi';

const MIN_TOKEN_LENGTH = 4;

const isToken = (token: string | null): token is string =>
  token !== null && token.length >= MIN_TOKEN_LENGTH;

const loginUser = () => login.state.getState().user;

/**
 * The user of the session that this phone has stored. It counts as none when somebody else has signed
 * in to the login service since, and takes what it left on the phone along.
 */
async function getProfileFromLocalAccessToken(attempt: Attempt): Promise<Me> {
  const token = await tokenContainer.loadToken();
  if (!isToken(token)) throw AuthErrorType.INVALID_LOCAL_TOKEN;
  const owner = await tokenContainer.loadOwner();
  const user = loginUser();
  attempt.requireLatest();
  if (owner && user && owner !== user.id) {
    getQueryClient().clear();
    await Promise.all([tokenContainer.clearTokens(), keyValue.clear()]);
    throw AuthErrorType.INVALID_LOCAL_TOKEN;
  }
  await tokenContainer.setToken(token);
  // Whoever is signed in needs the artists next. Both requests are under way together.
  loadArtistList().catch(() => undefined);
  return (await updateProfile()).profile;
}

function refusalOf(attempt: Attempt, failure: unknown): AuthErrorType {
  const { USER_NOT_FOUND, USER_DELETED, USER_ACCESS_DENIED, INVALID_PRIVY_TOKEN } =
    TavioErrorDetailDtoCode;
  const code = serverCodeOf(failure);
  if (code === USER_NOT_FOUND || code === USER_DELETED) return AuthErrorType.REQUIRE_SIGN_UP;
  if (code !== USER_ACCESS_DENIED && code !== INVALID_PRIVY_TOKEN) {
    attempt.report('POST_LOGIN_BY_PRIVY_FAILED', failure);
  }
  return AuthErrorType.SIGN_IN_FAILED;
}

/** The user of a new session, which the server gives for a login of the login service. */
async function getProfileFromPrivyAccessToken(attempt: Attempt): Promise<Me> {
  attempt.requireLatest();
  const user = loginUser();
  const token = await login.getAccessToken();
  if (!isToken(token) || !user) throw AuthErrorType.INVALID_PRIVY_USER;
  attempt.requireLatest();
  // The server is to see whose login this is, and not an older session beside it.
  await tokenContainer.setToken('');
  let answer: LoginAnswer;
  try {
    answer = (await userApi.postLoginByPrivy({ token })).data;
  } catch (failure) {
    throw refusalOf(attempt, failure);
  }
  await tokenContainer.startSession(answer.credentials, user.id, () => attempt.isLatest);
  attempt.requireLatest();
  if (answer.user.needUpdateNicknameBirth) throw AuthErrorType.NEED_UPDATE_NICKNAME_BIRTH;
  return (await updateProfile()).profile;
}

/** Finds out who the user is, and tells the services that serve them. */
export async function getProfile(attempt: Attempt): Promise<Me> {
  // An attempt before this one may be asking for another user.
  await getQueryClient().cancelQueries({ queryKey: QUERY_KEYS.users.me() });
  const profile = await getProfileFromLocalAccessToken(attempt).catch((failure: unknown) => {
    attempt.report('GET_PROFILE_FAILED_FROM_LOCAL_ACCESS_TOKEN', failure);
    return getProfileFromPrivyAccessToken(attempt);
  });
  attempt.requireLatest();
  // The login asked for them once, and the user closed the app before they answered.
  if (!profile.nickname || !profile.birth) throw AuthErrorType.NEED_UPDATE_NICKNAME_BIRTH;
  try {
    await setAnalyticsIdentity(profile);
  } catch (failure) {
    attempt.report('SET_ANALYTICS_IDENTITY_FAILED', failure);
    throw failure;
  }
  return profile;
}
