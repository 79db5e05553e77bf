import { useSuspenseGetMe } from '@/data';
import { useGetUserProfile } from '@/data/profile';

/** The signed-in user, and who they are to the fans of the selected artist. */
export function useMyProfile() {
  const { meData, refetch: refetchMe } = useSuspenseGetMe();
  const { userProfileData, refetchUserProfile } = useGetUserProfile({ userId: meData.id });
  return { profile: userProfileData, refetchProfile: refetchUserProfile, refetchMe };
}
