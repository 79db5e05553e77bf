/*
 * Draws the camera page and leaves the decisions to useEtiquetteCameraViewModel, whose results are
 * handed to the frame, the buttons and the overlays inside ProofShotPage. One flip object serves
 * both sides: the toggle button calls its turn, and the frame swings with its style. The card's
 * loading state travels up from the frame through setIsCardLoading and comes back as disabled
 * buttons. Without camera permission the permission page takes the tooltip's place, so the two
 * don't appear together. While a photo is being taken, a loading overlay is added.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ASYNC_STORAGE_KEY, useFirstTime } from '@/core/storage';
import { CoachMarks } from '@/design-system/components/coachMarks';
import { CameraIcon, MoveAndResizeIcon } from '@/design-system/icons';
import { TavioLoading } from '@/design-system/overlays/loading';
import { RequestPermissionScreen } from '@/design-system/overlays/permission';
import { Tooltip } from '@/design-system/overlays/tooltip';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { permissions } from '@/platform/permissions';
import { ProofShotPage } from '../ProofShotPage';
import { EtiquetteCameraButtons } from './EtiquetteCameraButtons';
import { EtiquetteCameraView } from './EtiquetteCameraView';
import { useEtiquetteCameraViewModel } from './useEtiquetteCameraViewModel';

/** Photographs the world with one of the fan's own cards laid over it. */
export default function EtiquetteCameraScreen(props: MainScreenProps<'EtiquetteCameraScreen'>) {
  const { t } = useTranslation();
  // The ratio button is positioned absolutely, so the inset has to be added by hand: with a top
  // inset of 47 its top is 51.
  const { top } = useSafeAreaInsets();
  // The props go in whole, because the view model reads the route's parameters and also navigates.
  const camera = useEtiquetteCameraViewModel(props);
  // On this screen the tooltip is rendered only with camera permission, and endFirstTime runs only
  // when it closes. Passing through the permission page therefore doesn't use it up.
  const tooltip = useFirstTime(ASYNC_STORAGE_KEY.IsEtiquetteShotTooltipSeen);

  // Allowing the camera opens the app's settings here instead of asking again, and closing the
  // permission page leaves the screen, since nothing can be photographed without the camera.
  return (
    <ProofShotPage
      cameraRatio={camera.cameraRatio}
      frame={
        <EtiquetteCameraView
          camera={camera.camera}
          isCameraAllowed={camera.isCameraAllowed}
          flip={camera.flip}
          card={camera.card}
          vosselToOverlay={camera.vosselToOverlay}
          onVosselSelectPress={camera.onVosselSelectPress}
          onCardLoading={camera.setIsCardLoading}
        />
      }
      buttons={
        <>
          <EtiquetteCameraButtons
            disabled={camera.areButtonsDisabled}
            onShutterPress={camera.onShutterPress}
            onTogglePress={camera.flip.turn}
          />
          {camera.isShowCoachMarks && (
            <CoachMarks
              icon={<CameraIcon width={20} color={tavioColors.Violet700} />}
              text={t('ATTENDANCE_GRID_ONBOARDING_MISSION_2_COACH_MARK')}
              bubblePosition="top"
              tailPosition="center"
              style={styles.coachMark}
            />
          )}
        </>
      }
    >
      <Pressable
        role="button"
        onPress={camera.onRatioPress}
        style={({ pressed }) => [styles.ratio, { top: top + 4 }, pressed && styles.pressedRatio]}
      >
        <Text style={styles.ratioText}>{camera.ratioLabel}</Text>
      </Pressable>
      {camera.isCameraAllowed ? (
        <Tooltip
          isScreen
          isVisible={tooltip.isFirstTime}
          title={t('ETIQUETTE_TOOLTIP_TITLE')}
          description={t('ETIQUETTE_TOOLTIP_DESCRIPTION')}
          TooltipIcon={MoveAndResizeIcon}
          onClose={tooltip.endFirstTime}
        />
      ) : (
        <RequestPermissionScreen
          titleTextKey="PROOFSHOT_CAMERA_TITLE"
          subtitleTextKey="PROOFSHOT_CAMERA_DESC"
          allowTextKey="PROOFSHOT_PERMISSION_ALLOW"
          closeTextKey="PROOFSHOT_PERMISSION_REJECT"
          onPressAllow={permissions.openAppSettings}
          onPressClose={props.navigation.goBack}
        />
      )}
      {camera.isCapturing && <TavioLoading isDelay={false} />}
    </ProofShotPage>
  );
}

/**
 * The radius of 22 is half of the 44-point sides, which makes the ratio button a circle.
 */
const styles = StyleSheet.create({
  coachMark: { top: -8, left: '50%' },
  ratio: {
    position: 'absolute',
    right: 16,
    zIndex: 2,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tavioColors.Dim70Mono800,
  },
  pressedRatio: { backgroundColor: tavioColors.Dim50Gray650 },
  ratioText: { ...tavioTypography.SubtitleSB16, color: tavioColors.Mono300 },
});
