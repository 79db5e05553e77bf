import { AppLogger } from '@/core/logger';
import { photoLibrary } from '@/platform/photoLibrary';
import { imageFileName, videoFileName } from './fileNames';
import { base64Of, checkImageType, ImageSourceType } from './imageSource';

interface PreparedFile {
  path: string;
  name: string;
}

export async function prepareVideoPath(url: string, index: number): Promise<PreparedFile> {
  const name = videoFileName(url, index);
  return { path: await photoLibrary.downloadToCache(url, name), name };
}

async function prepareImagePath(source: string, index: number): Promise<PreparedFile> {
  const name = imageFileName(index);
  switch (checkImageType(source)) {
    case ImageSourceType.Base64:
      return { path: await photoLibrary.writeToCache(base64Of(source), name), name };
    case ImageSourceType.Url:
      return { path: await photoLibrary.downloadToCache(source, name), name };
    case ImageSourceType.File:
      return { path: source, name };
    default:
      throw new Error(`Unsupported image format : ${source}`);
  }
}

/**
 * Puts pictures into the phone's photo library, or videos when `areVideos`. It fails when one of them does;
 * those that were saved by then stay.
 */
export async function saveImageToCameraRoll(
  sources: string | string[],
  areVideos = false,
): Promise<void> {
  const prepare = areVideos ? prepareVideoPath : prepareImagePath;
  try {
    const files = await Promise.all([sources].flat().map(prepare));
    await Promise.all(files.map(({ path, name }) => photoLibrary.save(path, name)));
  } catch (error) {
    AppLogger.error('Failed to save image:', error);
    throw error;
  }
}
