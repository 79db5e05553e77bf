export { TavioBottomToast } from './TavioBottomToast';
export { TavioForegroundPush } from './TavioForegroundPush';
export { Toast } from './Toast';
