/*
 * Holds the camera page's state and carries a shot from the shutter to the result page. The card
 * comes in through the route, its placement from useCardPlacement and the camera's side from
 * useCameraFlip. The shutter joins them with the photo into the parameters of the result screen.
 * Loading, flipping and capturing each disable the buttons.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useCameraPermission } from '@/core/permissions';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { cardProperties, type VosselCollection } from '@/domain/cards';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import type { Camera } from '@/platform/camera/contract';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { ETIQUETTE_RATIO_ARRAY, ETIQUETTE_RATIO_KEYS } from '../dimensions';
import { useCameraFlip } from './useCameraFlip';
import { useCardPlacement } from './useCardPlacement';

export function useEtiquetteCameraViewModel({
  navigation,
  route,
}: MainScreenProps<'EtiquetteCameraScreen'>) {
  // The route may come without parameters. Whatever it carries besides the card is kept together
  // as mission and handed on to the result page.
  const { vosselToOverlay, ...mission } = route.params ?? {};
  const { isShowCoachMarks, challengeId, stageName } = mission;
  const entry = { type: challengeId ? 'start' : undefined };

  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const ifStillHere = useIfStillHere();
  const { cameraPermissionStatus } = useCameraPermission();
  const flip = useCameraFlip();
  const card = useCardPlacement();
  const [ratio, setRatio] = useState(0);
  const [isCardLoading, setIsCardLoading] = useState(false);
  /** Empty while no camera runs. */
  const camera = useRef<Camera>(null);

  // Logged on mount and not again when the route's parameters change, for example after a card is
  // chosen.
  const begin = useEffectEvent(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_PROOFSHOTS, entry));
  useEffect(() => begin(), []);

  // The assertions hold because onRatioPress keeps the index below the array's length, and labels
  // and ratios stand in the same order.
  const cameraRatio = ETIQUETTE_RATIO_ARRAY[ratio]!;
  const ratioLabel = ETIQUETTE_RATIO_KEYS[ratio]!;

  const [isCapturing, shoot] = useOneAtATime(async (vossel: VosselCollection) => {
    // Read before the photo is awaited, so the result shows the card where it lay when the shutter
    // was pressed, even if it is moved meanwhile.
    const transform = card.placement.get();
    const logProperties = {
      ...cardProperties(vossel),
      camera_mode: flip.facing,
      camera_size: ratioLabel,
      ...card.describeChanges(transform),
    };
    try {
      const captureResult = await camera.current!.takePhoto();
      // Taking the photo takes time. The log and the navigation are both skipped if the fan has
      // left by then.
      ifStillHere(() => {
        logEvent(ANALYTICS_EVENT_KEY.CLICK_PROOFSHOTS_SHOOT, { ...logProperties, ...entry });
        const shot = { captureResult, vosselToOverlay: vossel, transform, cameraRatio };
        // entry isn't part of logProperties, because the result page derives its own from
        // challengeId.
        navigation.navigate('EtiquetteResultScreen', { ...shot, logProperties, ...mission });
      });
    } catch (error) {
      AppLogger.debug('No photo could be taken', error);
    }
  });

  return {
    vosselToOverlay,
    isShowCoachMarks,
    isCameraAllowed: cameraPermissionStatus === 'granted',
    camera,
    flip,
    card,
    cameraRatio,
    ratioLabel,
    isCapturing,
    areButtonsDisabled: isCardLoading || flip.isFlipping || isCapturing,
    setIsCardLoading,
    // Goes round from 1:1 to 3:4 to 9:16 and back: index 2 gives (2 + 1) % 3 = 0.
    onRatioPress: () => setRatio((ratio + 1) % ETIQUETTE_RATIO_ARRAY.length),
    onShutterPress: () => {
      // Comes first, so that without a running camera a press does nothing, not even ask for a
      // card.
      if (!camera.current) return;
      if (vosselToOverlay) return void shoot(vosselToOverlay);
      logEvent(ANALYTICS_EVENT_KEY.SLEEVE_EMPTY, entry);
      showToast({ type: ToastStatus.INFO, message: t('PROOFSHOT_VOSSEL_SELECT_TOAST') });
    },
    onVosselSelectPress: () => {
      logEvent(ANALYTICS_EVENT_KEY.CLICK_PROOFSHOTS_SLEEVE, entry);
      const selectedCollectionId = vosselToOverlay?.collectionId;
      const params = { selectedCollectionId, isShowCoachMarks, challengeId, stageName };
      navigation.navigate('ProofshotCollectionSelectScreen', params);
    },
  };
}
