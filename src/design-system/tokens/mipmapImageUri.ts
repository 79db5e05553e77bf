import { PixelRatio } from 'react-native';
import { HostConfig } from '@/core/config/HostConfig';

/** Asks the image delivery service for the variant that fits the display's density. */
export function mipmapImageUri(uri: string): string {
  const host = uri.split('/')[2];
  if (!host || host !== HostConfig.IMAGE_DELIVERY_HOST) return uri;
  return `${uri.slice(0, uri.lastIndexOf('/'))}/${Math.round(PixelRatio.get())}x`;
}
