export { LiveBanError, useCheckLiveSessionBanStatus } from './entry/useCheckLiveSessionBanStatus';
export { useJoinChannel } from './entry/useJoinChannel';
