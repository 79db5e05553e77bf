export { BottomSheet, type BottomSheetProps } from './BottomSheet';
export { DownloadMediaOptionBottomSheet } from './DownloadMediaOptionBottomSheet';
export { dropPress } from './dropPress';
export { GrabStrip } from './GrabStrip';
export { TavioBottomSheet } from './TavioBottomSheet';
export { useBottomSheet } from './useBottomSheet';
export { useSheetMotion } from './useSheetMotion';
