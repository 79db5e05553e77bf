export { LiveVideoBottomSheet } from './LiveVideoBottomSheet';
