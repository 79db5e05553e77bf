import type { Example } from './example';

/** Every component's examples, by the name in the address: `/gallery?c=Type`. */
export const galleries: Record<string, () => Promise<{ examples: Example[] }>> = {
  Buttons: () => import('./ButtonsGallery'),
  Colours: () => import('./ColoursGallery'),
  Countdown: () => import('./CountdownGallery'),
  Dialog: () => import('./DialogGallery'),
  Icons: () => import('./IconsGallery'),
  Pictures: () => import('./PicturesGallery'),
  RemoteImages: () => import('./RemoteImagesGallery'),
  Type: () => import('./TypeGallery'),
};
