import { useMutation } from '@tanstack/react-query';
import { getUser } from '@/domain/user';

/** Succeeds when somebody has the nickname. */
export function useGetUsersByNickname() {
  const { mutateAsync: getUsersByNickname } = useMutation({
    mutationFn: (nickname: string) => getUser().userControllerGetUserByNickname(nickname),
  });
  return { getUsersByNickname };
}

/** Completes an account that was opened without them. */
export const useUserProfilePatch = () =>
  useMutation({
    mutationFn: (profile: { nickname: string; birth: string }) =>
      getUser().userControllerUpdateUserNicknameBirth(profile),
  });
