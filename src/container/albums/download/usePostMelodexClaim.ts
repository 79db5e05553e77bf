import { useMutation } from '@tanstack/react-query';
import { MELODEX_QR_STATUS } from '@/constants/enumerations';
import { getLanguageHeader } from '@/core/api';
import { getAlbum } from '@/domain/albums';

async function claim(serial: string): Promise<void> {
  const { albumControllerClaimMelodex, albumControllerMelodexClaimable } = getAlbum();
  const request = [{ n: serial }, getLanguageHeader()] as const;
  try {
    await albumControllerClaimMelodex(...request);
  } catch (failure) {
    // An earlier claim may have been taken, and its answer lost.
    const status = await albumControllerMelodexClaimable(...request).then(
      (answer) => answer.status,
      () => undefined,
    );
    if (status !== MELODEX_QR_STATUS.DUPLICATED_REGISTERED) throw failure;
  }
}

/** Registers an album to the fan's account. A failure also brings up the page's failure view. */
export function usePostMelodexClaim() {
  const { mutateAsync: postMelodexClaim } = useMutation({ mutationFn: claim, throwOnError: true });
  return { postMelodexClaim };
}
