/*
 * Searches for the nickname and hands the results to the shared list.
 */
import type { Me } from '@/domain/user';
import { UserSearchList } from '../UserSearchList';
import { useSearchUser } from '../useSearchUser';
import { SearchUserProfileItem } from './SearchUserProfileItem';

interface FoundUsersProps {
  nickname: string;
  onOpen: (user: Me) => void;
}

/** Whom the search finds. */
export function FoundUsers({ nickname, onOpen }: FoundUsersProps) {
  const { data: found } = useSearchUser(nickname);
  // Before an answer `found` is undefined, and undefined isn't 0, so the note about finding nobody
  // stays away.
  return (
    <UserSearchList
      users={found?.results}
      hasFoundNobody={found?.results.length === 0}
      renderUser={(user) => <SearchUserProfileItem item={user} onOpen={onOpen} />}
    />
  );
}
