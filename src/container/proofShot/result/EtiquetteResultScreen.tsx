import { TavioLoading } from '@/design-system/overlays/loading';
import { RequestPermissionScreen } from '@/design-system/overlays/permission';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { permissions } from '@/platform/permissions';
import { ProofShotPage } from '../ProofShotPage';
import { EtiquetteCameraResultButtons } from './EtiquetteCameraResultButtons';
import { EtiquetteCameraResultView } from './EtiquetteCameraResultView';
import { useEtiquetteResultViewModel } from './useEtiquetteResultViewModel';

/** The proof shot that was just taken, to save or share. */
export default function EtiquetteResultScreen(props: MainScreenProps<'EtiquetteResultScreen'>) {
  const shot = props.route.params;
  const result = useEtiquetteResultViewModel(props);
  return (
    <ProofShotPage
      cameraRatio={shot.cameraRatio}
      frame={
        <EtiquetteCameraResultView
          viewShotRef={result.viewShotRef}
          shot={shot}
          onLoad={result.onLoad}
        />
      }
      buttons={
        <EtiquetteCameraResultButtons
          disabled={result.areButtonsDisabled}
          isShowCoachMarks={shot.isShowCoachMarks}
          onSavePress={() => void result.onSavePress()}
          onSharePress={result.onSharePress}
        />
      }
    >
      {result.isGalleryRefused && (
        <RequestPermissionScreen
          titleTextKey="PROOFSHOT_GALLERY_TITLE"
          subtitleTextKey="PROOFSHOT_GALLERY_DESC"
          allowTextKey="PROOFSHOT_PERMISSION_ALLOW"
          closeTextKey="PROOFSHOT_PERMISSION_REJECT"
          onPressAllow={permissions.openAppSettings}
          onPressClose={result.onGalleryClose}
        />
      )}
      {result.isSaving && <TavioLoading isDelay={false} />}
    </ProofShotPage>
  );
}
