import { Image } from 'expo-image';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PhotoPicker } from './contract';
import { LARGEST_SIDE, NAME, QUALITY } from './drawing';
import { oneAtATime } from './oneAtATime';

export type { DrawnPhoto, PhotoFile, PickedPhoto } from './contract';

export const photoPicker: PhotoPicker = {
  pick: oneAtATime(async () => {
    // Anything below the full quality would have the library write a file of its own.
    const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 });
    const [asset] = assets ?? [];
    return (
      asset && {
        uri: asset.uri,
        type: asset.mimeType,
        name: asset.fileName ?? undefined,
        size: asset.fileSize,
      }
    );
  }),

  redraw: async ({ uri }) => {
    // Loaded at this size, a photo of 100 megapixels doesn't fill the memory.
    const picture = await Image.loadAsync(uri, { maxWidth: LARGEST_SIDE, maxHeight: LARGEST_SIDE });
    const drawn = await ImageManipulator.manipulate(picture).renderAsync();
    const file = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY });
    return { uri: file.uri, type: 'image/jpeg', name: NAME };
  },

  toFile: (photo) => Promise.resolve(photo),
};
