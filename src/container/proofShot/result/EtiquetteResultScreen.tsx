/*
 * Connects the result view and its buttons to useEtiquetteResultViewModel. The view reports its
 * loaded pictures to the view model, which then enables the buttons and captures that same view
 * through viewShotRef. The gallery page and the loading overlay lie over both when needed.
 */
import { TavioLoading } from '@/design-system/overlays/loading';
import { RequestGalleryScreen } from '@/design-system/overlays/permission';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ProofShotPage } from '../ProofShotPage';
import { EtiquetteCameraResultButtons } from './EtiquetteCameraResultButtons';
import { EtiquetteCameraResultView } from './EtiquetteCameraResultView';
import { useEtiquetteResultViewModel } from './useEtiquetteResultViewModel';

/** The proof shot that was just taken, to save or share. */
export default function EtiquetteResultScreen(props: MainScreenProps<'EtiquetteResultScreen'>) {
  // The parameters describe the whole shot. Passing on its cameraRatio gives this page the shape
  // the photo was taken in, which the card's placement relies on.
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
      {result.isGalleryRefused && <RequestGalleryScreen onPressClose={result.onGalleryClose} />}
      {result.isSaving && <TavioLoading isDelay={false} />}
    </ProofShotPage>
  );
}
