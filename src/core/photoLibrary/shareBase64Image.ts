import { AppLogger } from '@/core/logger';
import { photoLibrary } from '@/platform/photoLibrary';
import { base64Of, checkImageType, ImageSourceType } from './imageSource';

async function getCachedUriFromDataUrl(dataUrl: string): Promise<string | undefined> {
  try {
    return await photoLibrary.writeToCache(base64Of(dataUrl), `image_${Date.now()}.png`);
  } catch (error) {
    AppLogger.error('Failed to get cached URI from data URL', error);
    return undefined;
  }
}

/** Hands an image to the system's share sheet: a data address, a file or a web address. Never fails. */
export async function shareBase64Image(image: string): Promise<void> {
  const isData = checkImageType(image) === ImageSourceType.Base64;
  const address = isData ? await getCachedUriFromDataUrl(image) : image;
  if (!address) return;
  photoLibrary
    .share(address, 'image/png')
    .catch((error: unknown) => AppLogger.error('Failed to share image:', error));
}
