export {
  postClientErrorTrack,
  type ClientErrorTrack,
  type ClientErrorType,
} from './clientErrorTrack';
export { API_HEADERS, ENCRYPTED_HEADERS } from './constant/CONSTANTS';
export { getHttpClient, resetHttpClient } from './httpClient';
export { getLanguageHeader } from './languageHeader';
export type { Credentials } from './sessionRenewal';
export { tavioHttpClient, type CancellableAnswer } from './tavioHttpClient';
