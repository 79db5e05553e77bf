import { CameraRoll } from '@react-native-camera-roll/camera-roll';
import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { PhotoLibrary } from './contract';

const ALBUM = 'tavio';

const cache = new Directory(Paths.cache, 'photos');
let folders = 0;

/** In a folder of its own: two files of one name may be on their way at once. */
function newCacheFile(name: string): File {
  const folder = new Directory(cache, `${Date.now()}-${folders++}`);
  folder.create({ intermediates: true });
  return new File(folder, name);
}

export const photoLibrary: PhotoLibrary = {
  writeToCache: async (base64, name) => {
    const file = newCacheFile(name);
    file.write(base64, { encoding: 'base64' });
    return file.uri;
  },

  downloadToCache: async (url, name) => (await File.downloadFileAsync(url, newCacheFile(name))).uri,

  save: async (address, name) => {
    const source = new File(address);
    const isInCache = source.uri.startsWith(cache.uri);
    // The library takes over the name that the file has.
    const named = isInCache ? source : newCacheFile(name);
    if (!isInCache) await source.copy(named);
    try {
      const type = name.endsWith('.png') ? 'photo' : 'video';
      await CameraRoll.saveAsset(named.uri, { album: ALBUM, type });
    } finally {
      named.parentDirectory.delete();
    }
    if (!isInCache) source.delete();
  },

  share: async (address, mimeType) => {
    if (address.startsWith('file://')) await shareAsync(address, { mimeType });
    else await Share.share({ message: address });
  },
};
