/*
 * Runs the page on which the fan picks a photo. The picker opens as soon as the page does; a
 * picked photo is either refused, which shows a toast and opens the picker again later, or kept in
 * state and redrawn in the background. Going on waits for that redrawn copy and hands it to the
 * metadata page along with the mission's parameters.
 */
import { usePrefetchQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { crashlytics } from '@/core/crashReporting';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { photoPicker, type DrawnPhoto, type PickedPhoto } from '@/platform/photoPicker';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { mimoraTagsQuery } from './metadata/useGetMimoraTag';
import { typeLogOf } from './missionLog';
import { refusalOf, refusalTexts, type PhotoRefusal } from './photoRefusal';

/** Long enough to read why a photo was refused. */
const PICK_AGAIN_AFTER_MS = 2000;

interface ChosenPhoto extends PickedPhoto {
  /** What will be posted. It is drawn while the fan still looks at the photo. */
  drawn: Promise<DrawnPhoto>;
}

function draw(picked: PickedPhoto): ChosenPhoto {
  // Starts at once and keeps the promise, so that goOn has less to wait for, or nothing.
  const drawn = photoPicker.redraw(picked);
  // Whether it failed matters only once the fan goes on with this photo.
  drawn.catch(() => undefined);
  return { ...picked, drawn };
}

export function useMimoraPostingViewModel({
  navigation,
  route: { params },
}: MainScreenProps<'MimoraPostingScreen'>) {
  const { t } = useTranslation();
  const showToast = useToastStore((state) => state.showToast);
  const ifStillHere = useIfStillHere();
  const [photo, setPhoto] = useState<ChosenPhoto>();
  const typeLog = typeLogOf(params);
  // The next page needs them, and there is time while the fan looks for a photo.
  usePrefetchQuery(mimoraTagsQuery);

  const pickAgain = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Unmounting cancels a retry that is still pending.
  useEffect(() => () => clearTimeout(pickAgain.current), []);

  const refuse = (refusal: PhotoRefusal) => {
    showToast({ type: ToastStatus.INFO, message: t(refusalTexts[refusal]) });
    logEvent(ANALYTICS_EVENT_KEY.MIMORA_UPLOAD_SELECT_ERROR, { type: refusal });
    pickAgain.current = setTimeout(() => ifStillHere(() => void pick()), PICK_AGAIN_AFTER_MS);
  };

  // Ends in one of four ways: an error is logged and the page stays, no photo leads back, a
  // refused photo leads to another try, and an accepted one is shown.
  const pick = async () => {
    let picked: PickedPhoto | undefined;
    try {
      picked = await photoPicker.pick();
    } catch (error) {
      return crashlytics().log(`openGallery error: ${String(error)}`);
    }
    if (!picked) return ifStillHere(() => navigation.goBack());
    // Checked before drawing, so no work is spent on a photo that can't be posted.
    const refusal = refusalOf(picked);
    if (refusal) return refuse(refusal);
    setPhoto(draw(picked));
    logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_SELECT, typeLog);
    logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_UPLOAD_EDIT, typeLog);
  };

  const onOpened = useEffectEvent(() => {
    logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA_UPLOAD, typeLog);
    void pick();
  });
  // Runs once. As an effect event, onOpened needs no place among the dependencies.
  useEffect(() => onOpened(), []);

  const [isDrawing, goOn] = useOneAtATime(async ({ drawn }: ChosenPhoto) => {
    // A failed drawing becomes undefined here. The photo is then taken off the page and refused as
    // an unsupported format, and the picker returns after two seconds.
    const imgData = await drawn.catch(() => undefined);
    if (!imgData) {
      setPhoto(undefined);
      return refuse('unsupported_format');
    }
    ifStillHere(() => {
      // The page may have been opened without parameters; the mission's fields are then all
      // undefined.
      const { challengeId, stageName, rewardMember } = params ?? {};
      const mission = { challengeId, stageName, rewardMember };
      navigation.navigate('MimoraPostingMetadataScreen', { imgData, ...mission });
      logEvent(ANALYTICS_EVENT_KEY.CLICK_MIMORA_UPLOAD_EDIT_DONE, typeLog);
    });
  });

  return {
    photoUri: photo?.uri,
    isDrawing,
    // With a photo on the page, back means choosing another one: the photo goes and the picker
    // opens. Closing that picker without a choice leaves the page. While goOn waits for the
    // drawing, back does nothing.
    goBack: () => {
      if (isDrawing) return;
      if (!photo) return navigation.goBack();
      setPhoto(undefined);
      void pick();
    },
    goOn: () => photo && void goOn(photo),
  };
}
