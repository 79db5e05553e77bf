import type { ValueOf } from '@/utils/constantRecord';

/** Why nobody could be signed in. The values are thrown as they are and also reported as they are. */
export const AuthErrorType = {
  INVALID_PROFILE: 'EMPTY_PROFILE_RESPONSE',
  INVALID_LOCAL_TOKEN: 'INVALID_LOCAL_TOKEN',
  INVALID_PRIVY_USER: 'INVALID_PRIVY_USER',
  LOAD_ARTIST_LIST_FAILED: 'LOAD_ARTIST_LIST_FAILED',
  SIGN_IN_FAILED: 'SIGN_IN_FAILED',
  REQUIRE_SIGN_UP: 'REQUIRE_SIGN_UP',
  NEED_UPDATE_NICKNAME_BIRTH: 'NEED_UPDATE_NICKNAME_BIRTH',
} as const;
export type AuthErrorType = ValueOf<typeof AuthErrorType>;
