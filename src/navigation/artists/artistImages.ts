import { HostConfig } from '@/core/config';

/** The full-screen picture that greets the user in an artist's part of the app. */
export const switchImageUrl = (artistName: string) =>
  `${HostConfig.STATIC_ASSET_URL}/assets/image-switch-${artistName}.png`;
