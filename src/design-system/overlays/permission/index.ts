export { PERMISSION_REQUEST_TYPE, PermissionRequestOverlay } from './PermissionRequestOverlay';
export { RequestPermissionScreen } from './RequestPermissionScreen';
