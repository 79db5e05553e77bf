import { AuthStore, UserAuthState } from './AuthStore';

/** For what belongs to a user and lives outside the stores: it has to go whenever their session ends. */
export const onSignOut = (forget: () => void): (() => void) =>
  AuthStore.subscribe(({ userState }, before) => {
    const isOut = userState === UserAuthState.USER_NO_DATA;
    if (isOut && before.userState !== UserAuthState.USER_NO_DATA) forget();
  });
