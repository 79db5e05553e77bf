export { LiveSessionChatWrapper } from './chat';
export { useChatWrapper } from './connection/useChatWrapper';
export { liveSessionInfoQuery, useGetLiveSessionInfo } from './connection/useGetLiveSessionInfo';
export {
  liveSessionUserTokenQuery,
  useGetLiveSessionUserToken,
} from './connection/useGetLiveSessionUserToken';
export { LivestreamPlayer } from './player/LivestreamPlayer';
export { ScreenshotOverlay, type ScreenshotFlash } from './player/ScreenshotOverlay';
