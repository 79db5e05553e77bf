import { isAxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';
import { login } from '@/platform/login';
import { AuthStore, UserAuthState } from '../../session';
import { tokenContainer } from '../../tokens';
import { ENCRYPTED_HEADERS, LOGIN_PATH } from '../constant/CONSTANTS';
import { isAccountGone } from '../isAccountGone';
import { isOutage } from '../isOutage';
import { bearerOf, isRefreshCall } from '../sessionRenewal';

/** A sign-in under way goes on with the login service by itself, and decides about the state. */
const isOfPresentSession = async (request: InternalAxiosRequestConfig) =>
  bearerOf(request) === (await tokenContainer.getToken()) && !AuthStore.getState().isSigningIn;

/** Asks for new credentials in the name of whoever is signed in to the login service. */
async function loginAgain(client: AxiosInstance) {
  const token = await login.getAccessToken();
  const owner = await tokenContainer.loadOwner();
  if (!token || login.state.getState().user?.id !== owner) {
    throw new Error('The login service does not know the user of this session');
  }
  return client.post(LOGIN_PATH, { token }, { headers: ENCRYPTED_HEADERS });
}

/**
 * A refused refresh token ends the session, unless the login service still vouches for its user: then
 * the login's answer, which brings credentials too, takes the place of the refusal.
 */
export const credentialClearInterceptor = (client: AxiosInstance) => async (failure: unknown) => {
  if (!isAxiosError(failure) || failure.response?.status !== 400) throw failure;
  const { config } = failure;
  if (!config || !isRefreshCall(config) || !(await isOfPresentSession(config))) throw failure;
  try {
    return await loginAgain(client);
  } catch (reason) {
    failure.cause = reason as Error;
    if (!isOutage(reason) && (await isOfPresentSession(config))) {
      AuthStore.setState({
        userState: UserAuthState.USER_NO_DATA,
        isAccountGone: isAccountGone(reason),
      });
    }
    throw failure;
  }
};
