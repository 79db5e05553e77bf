import { queryOptions, useQuery, useSuspenseQuery } from '@tanstack/react-query';
import { getUser, userDetailWithFollowingArtistDtoToMe } from '@/domain/user';
import { QUERY_KEYS } from '../constants/queryKeys';
import { getQueryClient } from '../queryClient';

export const meQuery = queryOptions({
  queryKey: QUERY_KEYS.users.me(),
  queryFn: () => getUser().userControllerGetMe(),
  // One function for all reads, so that the same answer gives the same record.
  select: ({ data }) => userDetailWithFollowingArtistDtoToMe(data),
});

/** Forgets the user. Whatever is still being fetched would belong to them, so it is cancelled first. */
export async function resetUser(): Promise<void> {
  await getQueryClient().cancelQueries();
  getQueryClient().removeQueries({ queryKey: QUERY_KEYS.users.me() });
}

/** The signed-in user. With `isDisabled` only `refetch` asks the server. */
export function useGetMe(isDisabled = false) {
  const { data: meData, refetch } = useQuery({ ...meQuery, enabled: !isDisabled });
  return { meData, refetch, resetUser };
}

export function useSuspenseGetMe() {
  const { data: meData, refetch } = useSuspenseQuery(meQuery);
  return { meData, refetch, resetUser };
}
