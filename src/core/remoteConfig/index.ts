export { remoteConfig } from './remoteConfig';
export * from './useRemoteConfig';
