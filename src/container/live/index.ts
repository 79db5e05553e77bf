export { useChatWrapper } from './connection/useChatWrapper';
export { liveSessionInfoQuery, useGetLiveSessionInfo } from './connection/useGetLiveSessionInfo';
export {
  liveSessionUserTokenQuery,
  useGetLiveSessionUserToken,
} from './connection/useGetLiveSessionUserToken';
