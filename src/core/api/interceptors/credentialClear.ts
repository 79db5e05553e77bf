import { isAxiosError } from 'axios';
import { AuthStore, UserAuthState } from '../../session';
import { isExchangedTokenStored, isRefreshCall } from '../sessionRenewal';

/** A refused refresh token ends the session, unless another session has taken its place. */
export async function credentialClearInterceptor(failure: unknown): Promise<never> {
  const isRefused =
    isAxiosError(failure) && failure.response?.status === 400 && isRefreshCall(failure.config);
  if (isRefused && (await isExchangedTokenStored())) {
    AuthStore.setState({ userState: UserAuthState.USER_NO_DATA });
  }
  throw failure;
}
