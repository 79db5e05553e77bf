import type { Example } from './example';

/** Every component's examples, by the name in the address: `/gallery?c=Type`. */
export const galleries: Record<string, () => Promise<{ examples: Example[] }>> = {
  Buttons: () => import('./ButtonsGallery'),
  Colours: () => import('./ColoursGallery'),
  Controls: () => import('./ControlsGallery'),
  Countdown: () => import('./CountdownGallery'),
  Dialog: () => import('./DialogGallery'),
  Dropdown: () => import('./DropdownGallery'),
  Icons: () => import('./IconsGallery'),
  Legacy: () => import('./LegacyGallery'),
  Overlays: () => import('./OverlaysGallery'),
  Pictures: () => import('./PicturesGallery'),
  RemoteImages: () => import('./RemoteImagesGallery'),
  TextField: () => import('./TextFieldGallery'),
  Tooltip: () => import('./TooltipGallery'),
  Type: () => import('./TypeGallery'),
  Wallet: () => import('./WalletGallery'),
};
