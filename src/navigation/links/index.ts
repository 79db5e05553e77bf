export { deeplinking, useBrowserLinks } from './deeplinking';
export { deeplinkParser } from './deeplinkParser';
export { openForArtist } from './openForArtist';
export {
  CustomActionHostNames,
  DeeplinkHostNames,
  DeeplinkPathNames,
  ScreenPaths,
  TAVIO_URI_SCHEME,
} from './vocabulary';
