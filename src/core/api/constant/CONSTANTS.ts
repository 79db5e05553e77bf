export const API_HEADERS = {
  TAVIO_ENCRYPTED: 'x-tavio-encrypted',
  TAVIO_ENCRYPTED_VALUE: '1',
} as const;

/** A request that carries these headers has its body encrypted on the way out. */
export const ENCRYPTED_HEADERS = {
  [API_HEADERS.TAVIO_ENCRYPTED]: API_HEADERS.TAVIO_ENCRYPTED_VALUE,
} as const;

/** Turns a login of the login service into a session. */
export const LOGIN_PATH = '/bff/v3/users/login-by-privy';
