export {
  postClientErrorTrack,
  type ClientErrorTrack,
  type ClientErrorType,
} from './clientErrorTrack';
export { API_HEADERS, ENCRYPTED_HEADERS, LOGIN_PATH } from './constant/CONSTANTS';
export { getHttpClient, resetHttpClient } from './httpClient';
export { isAccountGone } from './isAccountGone';
export { isOutage } from './isOutage';
export { getLanguageHeader } from './languageHeader';
export type { Credentials } from './sessionRenewal';
export { tavioHttpClient, type CancellableAnswer } from './tavioHttpClient';
