export { default as remoteConfig } from './remoteConfig';
export * from './useRemoteConfig';
