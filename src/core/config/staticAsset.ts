import { HostConfig } from './HostConfig';

/** The address of a generated picture or film. */
export const staticAsset = (file: string): string =>
  `${HostConfig.STATIC_ASSET_URL}/assets/${file}`;
