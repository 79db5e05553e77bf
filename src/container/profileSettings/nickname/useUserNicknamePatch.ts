import { useMutation } from '@tanstack/react-query';
import { getUser } from '@/domain/user';

export const useUserNicknamePatch = () =>
  useMutation({
    mutationFn: (change: { nickname: string }) => getUser().userControllerUpdateNickname(change),
  });

/** Asks the server itself, for whoever has not heard what became of a change. */
export async function isMyNickname(nickname: string): Promise<boolean> {
  try {
    return (await getUser().userControllerGetMe()).data.profile.nickname === nickname;
  } catch {
    return false;
  }
}
