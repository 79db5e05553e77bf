export * from './getLiveClip';
export { liveClipsApi } from './liveClipsApi';
export * from './records';
