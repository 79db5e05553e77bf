export { BottomSheet, type BottomSheetProps } from './BottomSheet';
export { DownloadMediaOptionBottomSheet } from './DownloadMediaOptionBottomSheet';
export { TavioBottomSheet } from './TavioBottomSheet';
export { useBottomSheet } from './useBottomSheet';
