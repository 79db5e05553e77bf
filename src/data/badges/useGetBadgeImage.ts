import { useMutation } from '@tanstack/react-query';
import { badgeApi } from '@/domain/badges';

/** Has the picture of a badge made that can be saved or shared. */
export function useGetBadgeImage() {
  const { mutateAsync: getBadgeImage } = useMutation({ mutationFn: badgeApi.getBadgeImage });
  return { getBadgeImage };
}
