export { HostConfig } from './HostConfig';
export { BuildConfig } from './BuildConfig';
export { staticAsset } from './staticAsset';
