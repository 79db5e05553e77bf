export { HostConfig } from './HostConfig';
export { BuildConfig } from './BuildConfig';
