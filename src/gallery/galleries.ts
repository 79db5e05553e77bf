import type { Example } from './example';

/** Every component's examples, by the name in the address: `/gallery?c=Type`. */
export const galleries: Record<string, () => Promise<{ examples: Example[] }>> = {
  AppBar: () => import('./AppBarGallery'),
  Buttons: () => import('./ButtonsGallery'),
  CoachMarks: () => import('./CoachMarksGallery'),
  Colours: () => import('./ColoursGallery'),
  Controls: () => import('./ControlsGallery'),
  Countdown: () => import('./CountdownGallery'),
  Dialog: () => import('./DialogGallery'),
  Dropdown: () => import('./DropdownGallery'),
  Failure: () => import('./FailureGallery'),
  Icons: () => import('./IconsGallery'),
  Legacy: () => import('./LegacyGallery'),
  Loading: () => import('./LoadingGallery'),
  Overlays: () => import('./OverlaysGallery'),
  Media: () => import('./MediaGallery'),
  MemberPicker: () => import('./MemberPickerGallery'),
  Pictures: () => import('./PicturesGallery'),
  Prompts: () => import('./PromptsGallery'),
  RemoteImages: () => import('./RemoteImagesGallery'),
  Sheets: () => import('./SheetsGallery'),
  TextField: () => import('./TextFieldGallery'),
  Tooltip: () => import('./TooltipGallery'),
  Type: () => import('./TypeGallery'),
  Wallet: () => import('./WalletGallery'),
  Zoom: () => import('./ZoomGallery'),
};
