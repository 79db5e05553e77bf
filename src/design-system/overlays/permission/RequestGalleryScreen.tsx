import { permissions } from '@/platform/permissions';
import { RequestPermissionScreen } from './RequestPermissionScreen';

/** For whoever has kept the app out of the phone's gallery, where it was to save a picture. */
export const RequestGalleryScreen = ({ onPressClose }: { onPressClose: () => void }) => (
  <RequestPermissionScreen
    titleTextKey="PROOFSHOT_GALLERY_TITLE"
    subtitleTextKey="PROOFSHOT_GALLERY_DESC"
    allowTextKey="PROOFSHOT_PERMISSION_ALLOW"
    closeTextKey="PROOFSHOT_PERMISSION_REJECT"
    onPressAllow={permissions.openAppSettings}
    onPressClose={onPressClose}
  />
);
