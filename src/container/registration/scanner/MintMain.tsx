/*
 * Puts the scanner's layers together: the camera at the back, then the window and the bar, then
 * whatever dialog is due. The decisions lie in `useMintMainViewModel`; this component shows what
 * its fields say and hands presses back to it. A code read by the camera goes to `onBarCodeRead`,
 * may come back as a `question`, and the right button of the unclaimed one calls `mintVossel`.
 * Claimed card, failure and waiting each have a field of their own.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetMe } from '@/data';
import { ReceivedCardDialog } from '@/design-system/cards/ReceivedCardDialog';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { usePinchZoom } from '@/design-system/hooks/usePinchZoom';
import { Dialog } from '@/design-system/overlays/dialog';
import { TavioLoading } from '@/design-system/overlays/loading';
import { RequestPermissionScreen } from '@/design-system/overlays/permission';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { CameraPreview } from '@/platform/camera';
import { permissions } from '@/platform/permissions';
import { MintingFailedModal } from './MintingFailedModal';
import { ScanWindow } from './ScanWindow';
import { useMintMainViewModel } from './useMintMainViewModel';

/** Reads the codes of printed cards and albums, and makes them the fan's own. */
export default function MintMain(props: MainScreenProps<'MintMain'>) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { meData } = useGetMe();
  // Gesture, wheel handlers and zoom come from one hook: the first two sit on the views around the
  // camera, and the resulting zoom goes into the preview.
  const pinch = usePinchZoom();
  const scanner = useMintMainViewModel(props);
  // Without a question there is no dialog. The permission status is empty until it is known, and
  // neither the window nor the request for permission shows until then.
  const { question, claimedCard, cameraPermissionStatus } = scanner;
  const { goBack } = props.navigation;

  // Later siblings draw over earlier ones, so the order here is the stacking order. The view
  // around the camera stays when the camera stops, and `collapsable={false}` keeps Android from
  // dropping it, since the gesture needs a native view to hold on to. `isClaimed === false` is
  // compared strictly because a missing question gives undefined, which must not open the dialog.
  // Trimming removes the leading space when the nickname isn't loaded.
  return (
    <View style={styles.page}>
      <GestureDetector gesture={pinch.gesture}>
        <View {...pinch.wheel} collapsable={false} style={StyleSheet.absoluteFill}>
          {scanner.isCameraRunning && (
            <CameraPreview facing="back" zoom={pinch.zoom} onCode={scanner.onBarCodeRead} />
          )}
        </View>
      </GestureDetector>
      {cameraPermissionStatus === 'granted' && (
        <ScanWindow state={scanner.state} isAlertHidden={Boolean(question)} />
      )}
      <View style={[styles.bar, { top }]}>
        <AppBar variant={AppBarVariant.BACK} onLeftClick={goBack} />
      </View>

      {question?.isClaimed && (
        <Dialog
          title={t('VOSSEL_MINT_DIALOG_TITLE')}
          description={t('QR_SCAN_ALREADY_ALERT')}
          buttonVariant="single"
          onPress={scanner.closeQuestion}
        />
      )}
      {question?.isClaimed === false && (
        <Dialog
          title={t('VOSSEL_MINT_DIALOG_TITLE')}
          description={`${meData?.nickname ?? ''} ${t('VOSSEL_MINT_DIALOG_DESCRIPTION')}`.trim()}
          buttonVariant="double"
          onLeftButtonPress={scanner.closeQuestion}
          onRightButtonPress={scanner.mintVossel}
        />
      )}
      {claimedCard && (
        <ReceivedCardDialog
          vossel={claimedCard}
          onConfirm={() => scanner.onConfirmButton(claimedCard)}
        />
      )}
      {scanner.hasFailed && <MintingFailedModal onConfirm={scanner.onRetry} />}
      {scanner.isClaiming && <TavioLoading isDelay={false} />}
      {cameraPermissionStatus && cameraPermissionStatus !== 'granted' && (
        <RequestPermissionScreen
          titleTextKey="QR_CAMERA_TITLE"
          subtitleTextKey="QR_CAMERA_DESC"
          allowTextKey="QR_CAMERA_CTA"
          closeTextKey="QR_CAMERA_BTN_NO"
          onPressAllow={permissions.openAppSettings}
          onPressClose={goBack}
        />
      )}
    </View>
  );
}

/**
 * With `box-none` the bar's own area lets touches through to the camera, while its children still
 * take theirs. Black is what shows while no camera runs.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  bar: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
