export { TavioBottomSheet } from './TavioBottomSheet';
