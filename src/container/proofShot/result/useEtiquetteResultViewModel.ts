/*
 * Saves or shares the composed proof shot by capturing the view behind viewShotRef. Pictures
 * report in through onLoad, and the buttons stay disabled until all three are there. Saving first
 * settles the gallery permission, then captures, stores and ends in the mission or back on the
 * previous page. Sharing needs no such question. Both go through the same run, so isSaving covers
 * either of them.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import { useCompleteAttendanceMission } from '@/container/missionCompletion';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import {
  checkPhotoLibraryPermission,
  isAllowed,
  requestPhotoLibraryPermission,
} from '@/core/permissions';
import { saveImageToCameraRoll, shareBase64Image } from '@/core/photoLibrary';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { captureView } from '@/platform/viewCapture';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { wait } from '@/utils/wait';

/** What a proof shot is composed of. */
const SHOT_PICTURES = ['photo', 'card', 'sleeve'] as const;
export type ShotPicture = (typeof SHOT_PICTURES)[number];

/** How long a saved proof shot stays on the screen. */
const LINGER_MS = 1000;

export function useEtiquetteResultViewModel({
  navigation,
  route,
}: MainScreenProps<'EtiquetteResultScreen'>) {
  const { logProperties, challengeId, stageName } = route.params;
  const entry = { type: challengeId ? 'start' : undefined };

  const { t } = useTranslation();
  const { showToast } = useToastStore();
  const ifStillHere = useIfStillHere();
  const mission = useCompleteAttendanceMission(route.params);
  const viewShotRef = useRef<View>(null);
  const [loaded, setLoaded] = useState<readonly ShotPicture[]>([]);
  const [isGalleryRefused, setIsGalleryRefused] = useState(false);

  const log = (event: string) =>
    logEvent(event, { ...(logProperties as EventProperties), ...entry });
  const begin = useEffectEvent(() => log(ANALYTICS_EVENT_KEY.VIEW_PROOFSHOTS_RESULT));
  useEffect(() => begin(), []);

  const tell = (type: ToastStatus, message: string) => showToast({ type, message });
  // The assertion relies on the buttons: they open only after the pictures have loaded, when the
  // view is already mounted.
  const captureImage = () => captureView(viewShotRef.current!);

  /** The question lies over the page that explains it. */
  const askForGallery = async () => {
    try {
      // With permission already given, the explaining page isn't shown at all.
      if (isAllowed(await checkPhotoLibraryPermission())) return true;
      setIsGalleryRefused(true);
      return isAllowed(await requestPhotoLibraryPermission());
    } catch (error) {
      AppLogger.error('Gallery Permission Request Error: ', error);
      // A failed check or request counts as a refusal.
      return false;
    }
  };

  const save = async () => {
    try {
      await saveImageToCameraRoll(await captureImage());
    } catch (error) {
      AppLogger.error('The proof shot could not be saved', error);
      // Leaves here, so a failed save neither logs success nor closes the page or completes the
      // mission.
      return tell(ToastStatus.INFO, t('SAVE_FAILED'));
    }
    // Still part of the running work, so the loading overlay stays and the buttons remain disabled
    // during this second.
    await wait(LINGER_MS);
    log(ANALYTICS_EVENT_KEY.PROOFSHOTS_SAVE);
    tell(ToastStatus.SUCCESS, t('PROOFSHOT_VOSSEL_SAVED_SUCCESS_TOAST'));
    // Needs both values to complete a mission. Otherwise the page goes back, unless the fan has
    // already left it.
    if (challengeId && stageName) await mission.completeAttendanceMission();
    else ifStillHere(navigation.goBack);
  };

  const share = async () => {
    try {
      void shareBase64Image(await captureImage());
    } catch (error) {
      AppLogger.error('The proof shot could not be shared', error);
      tell(ToastStatus.INFO, t('SNACKBAR_FAIL'));
    }
  };

  // Duplicates do no harm: photo, photo and card still lack the sleeve, so the buttons stay
  // disabled.
  const isComplete = SHOT_PICTURES.every((picture) => loaded.includes(picture));
  const [isSaving, run] = useOneAtATime((work: () => Promise<void>) => work());

  return {
    viewShotRef,
    isSaving,
    areButtonsDisabled: isSaving || !isComplete,
    isGalleryRefused,
    // Builds on the latest list, as several pictures may load before the next render, and a stale
    // list would lose one.
    onLoad: (picture: ShotPicture) => setLoaded((others) => [...others, picture]),
    onGalleryClose: () => setIsGalleryRefused(false),
    onSavePress: async () => {
      log(ANALYTICS_EVENT_KEY.CLICK_PROOFSHOTS_SAVE);
      // Asked outside of run, so the loading overlay doesn't cover the question.
      const isAllowed = await askForGallery();
      // Takes the explaining page away once access is given, and leaves it there after a refusal.
      setIsGalleryRefused(!isAllowed);
      if (isAllowed) await run(save);
    },
    onSharePress: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_PROOFSHOTS_SHARE);
      void run(share);
    },
  };
}
