import type { PhotoPicker } from './contract';
import { LARGEST_SIDE, NAME, QUALITY } from './drawing';
import { oneAtATime } from './oneAtATime';
import { openPhotoLibrary } from './simulatedLibrary';

export type { DrawnPhoto, PhotoFile, PickedPhoto } from './contract';

export const photoPicker: PhotoPicker = {
  pick: oneAtATime(openPhotoLibrary),

  redraw: async ({ uri }) => {
    const bitmap = await createImageBitmap(await (await fetch(uri)).blob());
    const scale = Math.min(1, LARGEST_SIDE / Math.max(bitmap.width, bitmap.height));
    const canvas = new OffscreenCanvas(
      Math.round(bitmap.width * scale),
      Math.round(bitmap.height * scale),
    );
    canvas.getContext('2d')!.drawImage(bitmap, 0, 0, canvas.width, canvas.height);
    bitmap.close();
    const drawn = await canvas.convertToBlob({ type: 'image/jpeg', quality: QUALITY });
    return { uri: URL.createObjectURL(drawn), type: 'image/jpeg', name: NAME };
  },

  toFile: async ({ uri, name, type }) =>
    new File([await (await fetch(uri)).blob()], name, { type }),
};
