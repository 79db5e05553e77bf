import { useMutation } from '@tanstack/react-query';
import { getBadge } from '@/domain/badges';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';

interface Pin {
  badgeId: number | string;
  isPinned: boolean;
}

/** Makes a badge the main one, in place of the last, or takes that away. */
export function usePostPinBadge() {
  const { mutateAsync: postPinBadge } = useMutation({
    mutationFn: async ({ badgeId, isPinned }: Pin) =>
      (await getBadge().badgeControllerUpdatePinBadge(badgeId, { isPinned })).data,
    // The fan has their answer; what pages show follows. After a failure too: the answer may have got lost
    // when the server had done it.
    onSettled: () => {
      const queryKey = QUERY_KEYS.badge.all;
      void getQueryClient().invalidateQueries({ queryKey, refetchType: 'all' });
    },
  });
  return { postPinBadge };
}
