// The one address from which older screens take shared components.
export { LottieAnim } from '../animations';
export { FlippableVossel, MaskedVossel } from '../cards';
export * from './countDownTimer';
export * from './dark';
export * from './images';
export * from './legacy/buttonsAndRows';
export { CentredHeading } from './legacy/CentredHeading';
export * from './legacy/footers';
export * from './legacy/modals';
export { SnappableFlatList } from './lists';
export * from './snackBar';
export { PureLoading, TavioLoading } from '../overlays/loading';
export { TavioBottomSheet } from '../overlays/sheet';
export { TavioBottomToast, TavioForegroundPush } from '../overlays/toast';
