import { isAxiosError } from 'axios';
import { AuthStore, UserAuthState } from '../../session';
import { isExchangedTokenStored, isRefreshCall } from '../sessionRenewal';

/**
 * A refused refresh token ends the session, unless another one has taken its place or is about to: a
 * sign-in goes on with the login service when the stored session turns out to be over.
 */
export async function credentialClearInterceptor(failure: unknown): Promise<never> {
  const isRefused =
    isAxiosError(failure) && failure.response?.status === 400 && isRefreshCall(failure.config);
  if (isRefused && (await isExchangedTokenStored()) && !AuthStore.getState().isSigningIn) {
    AuthStore.setState({ userState: UserAuthState.USER_NO_DATA });
  }
  throw failure;
}
