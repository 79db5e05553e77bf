/*
 * Takes an album from the fan's press to its registration. A new album passes through a dialog,
 * then a claim over the network, then a note on this device, and only after these does the step
 * change to the download. At the duplicate step both dialog and claim are left out: the album is
 * noted on the device and the fan is led on to their albums. Both ways share one function, and its
 * failures end in the log.
 */
import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { DownloadStep } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { usePageDialog } from '@/design-system/overlays/dialog';
import { useNeedUpdateStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { getMelodexFolder, updateMelodexMetadata } from '../data/albumFiles';
import type { SetStep, StepProps } from './stepProps';
import { usePostMelodexClaim } from './usePostMelodexClaim';

export interface RegistrationProps extends StepProps {
  step: DownloadStep;
  setStep: SetStep;
  /** Read from the album's QR code. */
  serial?: string;
  navigateByFollowingArtist: () => void;
}

/** Registers an album once the fan has agreed. One that is theirs already is only noted on this device. */
export function useRegisterMelodex({
  melodex: { albumId },
  step,
  setStep,
  serial,
  logMelodexEvent,
  navigateByFollowingArtist,
}: RegistrationProps) {
  const { t } = useTranslation();
  const { showDialog, onClose } = usePageDialog();
  const setNeedUpdateMelodexList = useNeedUpdateStore((state) => state.setNeedUpdateMelodexList);
  const { postMelodexClaim } = usePostMelodexClaim();
  // A failed write rejects for the caller and, through throwOnError, is also thrown in rendering
  // to the nearest error boundary.
  const { mutateAsync: recordSerial } = useMutation({
    mutationFn: updateMelodexMetadata,
    // Serves both branches below, and a write that fails leaves the flag as it was.
    onSuccess: () => setNeedUpdateMelodexList(true),
    throwOnError: true,
  });

  const [isRegistering, register] = useOneAtATime(async () => {
    if (!serial) throw new Error('serial is required');
    // By the time of the answer somebody else may have signed in.
    const copy = { albumId, serial, albumDirectoryPath: getMelodexFolder() };
    if (step === DownloadStep.DOWNLOAD_DUPLICATED) {
      await recordSerial(copy);
      navigateByFollowingArtist();
      logMelodexEvent(ANALYTICS_EVENT_KEY.CLICK_MELODEX_ALREADY_REGISTER_CONFIRM_CTA);
      return;
    }
    logMelodexEvent(ANALYTICS_EVENT_KEY.CLICK_MELODEX_PURCHASE_CONFIRM_AGREE_CTA);
    onClose();
    // The claim goes first, so a failed one leaves neither a note on the device nor a new step. If
    // only the note fails, a second try claims again, which passes once the status reads
    // DUPLICATED_REGISTERED.
    await postMelodexClaim(serial);
    await recordSerial(copy);
    setStep(DownloadStep.DOWNLOAD_PROGRESS);
  });
  useNoBackWhile(isRegistering);

  const handleRegister = () => {
    // A button awaits nothing, so a rejection has to be caught here.
    register().catch((failure: unknown) => AppLogger.error('The album is not registered', failure));
  };
  const askForAgreement = () =>
    showDialog({
      title: t('MELODEX_DOWNLOAD_PURCHASE_DIALOG_TITLE'),
      description: t('MELODEX_DOWNLOAD_PURCHASE_DIALOG_DESC'),
      onView: () => logMelodexEvent(ANALYTICS_EVENT_KEY.VIEW_MELODEX_PURCHASE_CONFIRM),
      buttonVariant: 'double',
      leftButtonText: t('CANCEL'),
      onLeftButtonPress: onClose,
      rightButtonText: t('MELODEX_DOWNLOAD_PURCHASE_DIALOG_CONFIRM'),
      onRightButtonPress: handleRegister,
    });

  return {
    isRegistering,
    handleRegisterButton:
      step === DownloadStep.DOWNLOAD_DUPLICATED ? handleRegister : askForAgreement,
  };
}
