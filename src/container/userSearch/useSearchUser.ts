import { useQuery } from '@tanstack/react-query';
import { QUERY_KEYS } from '@/data';
import { getUser, searchUserAdapter } from '@/domain/user';

const MOST_FOUND = 100;

/** Users by nickname; an empty one searches for nobody. The boundary around catches a failed search. */
export const useSearchUser = (nickname: string) =>
  useQuery({
    queryKey: QUERY_KEYS.users.search({ query: nickname }),
    queryFn: async () => {
      const page = { skip: 0, take: MOST_FOUND };
      const { data } = await getUser().userControllerSearchUser({ nickname, ...page });
      return { data };
    },
    select: searchUserAdapter,
    enabled: nickname.trim() !== '',
    staleTime: 0,
    gcTime: 0,
    // Once found, they stay on screen when the same search fails later.
    throwOnError: (_, { state }) => state.data === undefined,
  });
