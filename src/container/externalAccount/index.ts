// The start reads this module, so it leaves the pages out.
export { TWITTER_CALLBACK_URL } from './linking/returnLink';
export { useOpenForReturnLink } from './linking/useOpenForReturnLink';
