/*
 * Lays out users in a list, under a fixed note, a line and an optional heading. The caller draws
 * each row through `renderUser` and says through `hasFoundNobody` when the list may call itself
 * empty.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { tavioColors } from '@/design-system/tokens';
import type { Me } from '@/domain/user';
import { SearchListEmptyComponent } from './SearchListEmptyComponent';
import { SendInfoText } from './SendInfoText';

interface UserSearchListProps {
  users?: readonly Me[];
  renderUser: (user: Me) => ReactElement;
  /** Stands above the users, below the note on who is never found. */
  heading?: ReactElement | false;
  /** An answer has come, and it is empty. */
  hasFoundNobody?: boolean;
}

/** The users below a search field. */
export function UserSearchList({
  users,
  renderUser,
  heading,
  hasFoundNobody = false,
}: UserSearchListProps) {
  // Missing users count as an empty list, whose empty component stays blank unless
  // `hasFoundNobody` is set. Rows are keyed by address, which must be unique. With `handled`, a
  // tap on a row works while the keyboard is open instead of only closing it.
  return (
    <FlatList
      data={users}
      keyExtractor={({ address }) => address}
      renderItem={({ item }) => renderUser(item)}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <>
          <SendInfoText />
          <View style={styles.line} />
          {heading}
        </>
      }
      ListEmptyComponent={<SearchListEmptyComponent userExist={!hasFoundNobody} />}
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Defined outside the component to keep its identity, or each render would mount the gaps anew.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 12 },
  gap: { height: 12 },
  line: { height: 1, marginHorizontal: 16, marginBottom: 12, backgroundColor: tavioColors.Mono750 },
});
