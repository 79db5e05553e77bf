/*
 * Shows the users opened earlier, each with a button that removes it, below a heading with a
 * button that removes all. It keeps no state: the list and both ways of removing come from the
 * parent.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/design-system/components/buttons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Me } from '@/domain/user';
import { UserSearchList } from '../UserSearchList';
import { SearchUserProfileItem } from './SearchUserProfileItem';

interface RecentUserListProps {
  recentUsers: readonly Me[];
  /**
   * Takes the user's id, although the list keys its rows by address.
   */
  remove: (userId: number) => void;
  removeAll: () => void;
  onOpen: (user: Me) => void;
}

/** Whom the fan has opened from the search before. */
export function RecentUserList({ recentUsers, remove, removeAll, onOpen }: RecentUserListProps) {
  const { t } = useTranslation();
  // With no recent users the heading is `false`, so the title and its button vanish.
  // `hasFoundNobody` isn't passed, so an empty history doesn't read as a failed search.
  return (
    <UserSearchList
      users={recentUsers}
      heading={
        recentUsers.length > 0 && (
          <View style={styles.heading}>
            <Text role="heading" style={styles.title}>
              {t('RECENT_SEARCH_TITLE')}
            </Text>
            <TextButton
              text={t('RECENT_SEARCH_ALL_TITLE')}
              size="M14"
              color="Assistive"
              onPress={removeAll}
            />
          </View>
        )
      }
      renderUser={(user) => <SearchUserProfileItem item={user} onOpen={onOpen} onDelete={remove} />}
    />
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  title: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
});
