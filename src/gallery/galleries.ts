import type { Example } from './example';

/** Every component's examples, by the name in the address: `/gallery?c=Type`. */
export const galleries: Record<string, () => Promise<{ examples: Example[] }>> = {
  Buttons: () => import('./ButtonsGallery'),
  Colours: () => import('./ColoursGallery'),
  Icons: () => import('./IconsGallery'),
  Pictures: () => import('./PicturesGallery'),
  Dialog: () => import('./DialogGallery'),
  Type: () => import('./TypeGallery'),
};
