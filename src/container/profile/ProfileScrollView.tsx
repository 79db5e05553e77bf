/*
 * Scrolls the content of a profile and offers pull to refresh. It keeps no state of its own: the
 * caller starts the work in onRefresh and shows its progress through isRefreshing.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PullToRefresh } from '@/design-system/components/refresh';
import { size } from '@/design-system/theme';

interface ProfileScrollViewProps {
  isRefreshing: boolean;
  onRefresh: () => void;
  children: ReactNode;
}

export const ProfileScrollView = ({
  isRefreshing,
  onRefresh,
  children,
}: ProfileScrollViewProps) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.content}
    refreshControl={
      <PullToRefresh
        refreshing={isRefreshing}
        onRefresh={onRefresh}
        progressViewOffset={size.TAVIO_TOP_APP_BAR_HEIGHT}
      />
    }
  >
    {children}
  </ScrollView>
);

/**
 * Growing lets short content fill the screen, so that a child which grows too has room to spread.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 40 },
});
