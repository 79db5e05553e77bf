export { TavioBottomToast } from './TavioBottomToast';
export { TavioForegroundPush } from './TavioForegroundPush';
export { Toast, Toast as default } from './Toast';
