import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import type { PictureCopies } from './contract';

/** Where the photo picker, what draws its photos anew, and the photo library leave theirs. */
const FOLDERS = ['ImagePicker', 'ImageManipulator', 'photos'];

export const pictureCopies: PictureCopies = {
  delete: async () => {
    for (const name of FOLDERS) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.delete();
    }
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
