import { useMutation } from '@tanstack/react-query';
import { getLanguageHeader } from '@/core/api';
import { getAlbum } from '@/domain/albums';
import { getVossel } from '@/domain/cards';

/** Whether a printed card is somebody's already. */
export function useGetVosselClaim() {
  const { mutateAsync: checkVosselClaim } = useMutation({
    mutationFn: async (serial: string) =>
      (await getVossel().vosselControllerGetPremintedVossel(serial)).data,
  });
  return { checkVosselClaim };
}

/** Makes a printed card the fan's own. */
export function usePostVosselClaim() {
  const { mutateAsync: postVosselClaim } = useMutation({
    mutationFn: async (serial: string) =>
      (await getVossel().vosselControllerClaimPremintedVossel(serial)).data,
  });
  return { postVosselClaim };
}

/** Whose album it is stands in the status of the answer. */
export function useGetMelodexClaim() {
  const { mutateAsync: checkMelodexClaimable } = useMutation({
    mutationFn: (n: string) =>
      getAlbum().albumControllerMelodexClaimable(
        { n },
        { ...getLanguageHeader(), 'Cache-Control': 'no-cache' },
      ),
  });
  return { checkMelodexClaimable };
}
