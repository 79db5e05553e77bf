export { PERMISSION_REQUEST_TYPE, PermissionRequestOverlay } from './PermissionRequestOverlay';
export { RequestGalleryScreen } from './RequestGalleryScreen';
export { RequestPermissionScreen } from './RequestPermissionScreen';
