import { useLayoutEffect } from 'react';
import { useSearchUser, UserSearchList } from '@/container/userSearch';
import type { Me } from '@/domain/user';
import { SendSearchUserItem } from './SendSearchUserItem';

interface Choice {
  recipient: Me | undefined;
  onChoose: (recipient: Me | undefined) => void;
}

/** Whom the search finds. */
export function FoundRecipients({ nickname, ...choice }: Choice & { nickname: string }) {
  const { data: found } = useSearchUser(nickname);
  const { onChoose } = choice;

  // A choice ends with the results that it was made from, and not a moment later: nobody gets a card who is
  // no longer shown.
  useLayoutEffect(() => () => onChoose(undefined), [found, onChoose]);

  return <RecipientList {...choice} users={found?.results} />;
}

interface RecipientListProps extends Choice {
  /** None while no search has answered. */
  users?: readonly Me[];
}

export function RecipientList({ users, recipient, onChoose }: RecipientListProps) {
  return (
    <UserSearchList
      users={users}
      hasFoundNobody={users?.length === 0}
      renderUser={(user) => {
        const isChosen = user.nickname === recipient?.nickname;
        return (
          <SendSearchUserItem
            user={user}
            isChosen={isChosen}
            onPressCheck={() => onChoose(isChosen ? undefined : user)}
          />
        );
      }}
    />
  );
}
