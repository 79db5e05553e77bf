/*
 * Holds the state of the crop step and turns the placed screenshot into a file for the decoration
 * screen. Both drawings of the screenshot report here how they loaded, and the captured one
 * decides when cropping may begin. A crop reads the placement, captures the card, writes the file
 * and navigates on with it. A failure on the way is logged and told in a toast, and the fan stays
 * on this screen.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { photoLibrary } from '@/platform/photoLibrary';
import { captureInPixels } from '@/platform/viewCapture';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { readMomentSaleAhead } from '../create/momentQueries';
import { MOMENT_PIXELS } from '../moment';
import type { Placement } from './cropGeometry';

/** The screenshot is drawn twice: once to be seen, once to be captured. */
export type CropPicture = 'seen' | 'captured';

export function useMomentCropViewModel(
  { navigation, route }: MainScreenProps<'LiveVosselCropScreen'>,
  placement: SharedValue<Placement>,
) {
  const { artistInfo, screenshot, logParams } = route.params;
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const ifStillHere = useIfStillHere();
  const cardRef = useRef<View>(null);
  // A picture has no entry until it has loaded or failed.
  const [pictures, setPictures] = useState<Partial<Record<CropPicture, 'loaded' | 'failed'>>>({});

  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_LIVE_VOSSEL, logParams as EventProperties),
  );
  useEffect(() => logView(), []);

  const [isCropping, crop] = useOneAtATime(async () => {
    // Read before anything is awaited, so the logged zoom and move belong to the moment of the
    // press.
    const { translateX, translateY, scale } = placement.get();
    try {
      if (pictures.captured === 'failed') throw new Error('The screenshot is missing');
      // Not awaited, and its result isn't used here: the capture goes on meanwhile.
      readMomentSaleAhead(artistInfo);
      const base64 = await captureInPixels(cardRef.current!, MOMENT_PIXELS);
      // The name keeps the screenshot's own name inside it, from which timestampOf later reads the
      // time.
      const imageUri = await photoLibrary.writeToCache(base64, `cropped_${screenshot.name}`);
      ifStillHere(() =>
        navigation.navigate('LiveVosselDecoScreen', {
          artistInfo,
          imageUri,
          logParams: {
            ...logParams,
            vossel_zoom: scale > 1,
            vossel_move: translateX !== 0 || translateY !== 0,
          },
        }),
      );
    } catch (error) {
      AppLogger.error('The screenshot could not be cropped', error);
      showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
    }
  });

  useNoBackWhile(isCropping);

  return {
    cardRef,
    isImageLoading: !pictures.seen,
    canCrop: pictures.captured !== undefined && !isCropping,
    isCropping,
    // Merges into the latest state, since both pictures may report before the next render and one
    // result would otherwise replace the other.
    onPicture: (picture: CropPicture, result: 'loaded' | 'failed') =>
      setPictures((others) => ({ ...others, [picture]: result })),
    onPressNext: () => void crop(),
  };
}
