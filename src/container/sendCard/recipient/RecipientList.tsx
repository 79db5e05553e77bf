import { useLayoutEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SearchListEmptyComponent, SendInfoText, useSearchUser } from '@/container/userSearch';
import { tavioColors } from '@/design-system/tokens';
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
    <FlatList
      data={users}
      keyExtractor={({ address }) => address}
      renderItem={({ item: user }) => {
        const isChosen = user.nickname === recipient?.nickname;
        return (
          <SendSearchUserItem
            user={user}
            isChosen={isChosen}
            onPressCheck={() => onChoose(isChosen ? undefined : user)}
          />
        );
      }}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={Header}
      ListEmptyComponent={<SearchListEmptyComponent userExist={users?.length !== 0} />}
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const Header = () => (
  <>
    <SendInfoText />
    <View style={styles.line} />
  </>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 12 },
  gap: { height: 12 },
  line: { height: 1, marginHorizontal: 16, marginBottom: 12, backgroundColor: tavioColors.Mono750 },
});
