import { useMutation } from '@tanstack/react-query';
import { useGetMe } from '@/data';
import { userApi } from '@/data/session';

/** Sends the fan's consent to the new chain. It runs until their record tells of it. */
export function usePostAbstractMigrationConsent() {
  const { refetch } = useGetMe();
  return useMutation({
    mutationFn: async () => {
      await userApi.postAbstractMigrationConsent();
      await refetch();
    },
  });
}
