import { useMutation } from '@tanstack/react-query';
import { BuildConfig } from '@/core/config';
import { getUser } from '@/domain/user';

/** Asks for a token that signs the user in to the web shop once. */
export function usePostWebLoginToken() {
  const { mutateAsync } = useMutation({
    mutationFn: async () => (await getUser().userControllerIssueWebLoginToken()).data.token,
  });
  return { issueUserWebLoginToken: () => mutateAsync() };
}

/** Where the web shop takes over a user with such a token. */
export const webShopLoginAddress = (token: string) =>
  `${BuildConfig.WEB_SHOP_URL}/login/app-to-web?token=${encodeURIComponent(token)}`;
