import type { Example } from './example';

type Gallery = () => Promise<{ examples: Example[] }>;

/** Every component's examples, by group and by the name in the address: `/gallery?c=Type`. */
export const groups: Record<string, Record<string, Gallery>> = {
  Basics: {
    Colours: () => import('./ColoursGallery'),
    Type: () => import('./TypeGallery'),
    RichText: () => import('./RichTextGallery'),
    Icons: () => import('./IconsGallery'),
    Pictures: () => import('./PicturesGallery'),
    RemoteImages: () => import('./RemoteImagesGallery'),
  },
  Controls: {
    Buttons: () => import('./ButtonsGallery'),
    Controls: () => import('./ControlsGallery'),
    TextField: () => import('./TextFieldGallery'),
    MemberPicker: () => import('./MemberPickerGallery'),
    LongList: () => import('./LongListGallery'),
    CollectionGrid: () => import('./CollectionGridGallery'),
    Countdown: () => import('./CountdownGallery'),
    Profile: () => import('./ProfileGallery'),
    Legacy: () => import('./LegacyGallery'),
  },
  Screens: {
    AppBar: () => import('./AppBarGallery'),
    Loading: () => import('./LoadingGallery'),
    Failure: () => import('./FailureGallery'),
    Wallet: () => import('./WalletGallery'),
  },
  Overlays: {
    Dialog: () => import('./DialogGallery'),
    Sheets: () => import('./SheetsGallery'),
    Overlays: () => import('./OverlaysGallery'),
    Prompts: () => import('./PromptsGallery'),
    Dropdown: () => import('./DropdownGallery'),
    Tooltip: () => import('./TooltipGallery'),
    CoachMarks: () => import('./CoachMarksGallery'),
  },
  Cards: {
    Cards: () => import('./CardsGallery'),
    GridSlots: () => import('./GridSlotsGallery'),
    CollectFilter: () => import('./CollectFilterGallery'),
  },
  Votes: {
    VoteCards: () => import('./VoteCardsGallery'),
    VoteBlocks: () => import('./VoteBlocksGallery'),
    VoteNotices: () => import('./VoteNoticesGallery'),
  },
  Rooms: {
    Rooms: () => import('./RoomsGallery'),
  },
  Media: {
    Media: () => import('./MediaGallery'),
    Zoom: () => import('./ZoomGallery'),
    Pager: () => import('./PagerGallery'),
    LiveChat: () => import('./LiveChatGallery'),
    AlbumPlayer: () => import('./AlbumPlayerGallery'),
    LivePlayer: () => import('./LivePlayerGallery'),
    Moments: () => import('./MomentsGallery'),
  },
};

/** "TextField" in the address is "Text field" to read. */
export const readable = (name: string) =>
  name.replace(/(?<=[a-z])[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);
