import { useMutation } from '@tanstack/react-query';
import { subscriptionApi } from '@/domain/memberships';

/** Asks whether the store's account may pay for this user. Only a refusal says no: see `isRefusedForGood`. */
export function usePostAccountGuard() {
  const { mutateAsync: postAccountGuard } = useMutation({
    mutationFn: ({ platformToken }: { platformToken: string }) =>
      subscriptionApi.postAccountGuard(platformToken),
  });
  return { postAccountGuard };
}
