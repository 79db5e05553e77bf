/*
 * Lists the selected artist's broadcasts and opens the form screen with the id of the one pressed.
 * The list comes from a suspense query, so the body below the hooks runs with data in hand, while
 * first loading is left to the wrapper. Pulling down reads the list again through the refetch
 * function of that same query.
 */
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TitledList } from '@/container/notices';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useRefreshControl } from '@/data';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { OfflineEventListItem } from './OfflineEventListItem';
import { useGetFormEventList } from './useGetFormEventList';

/**
 * The broadcasts that fans of the selected artist can attend. They are recorded in Korea, and these pages
 * speak Korean to everybody.
 */
function OfflineEventListScreen({ navigation }: MainScreenProps<'OfflineEventListScreen'>) {
  const { formEventList, refetchFormEventList } = useGetFormEventList();
  // The refresh state is kept apart from the suspense fallback, so the list takes its spinner from
  // isRefreshing instead of being replaced by the loading page.
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [refetchFormEventList],
  });
  // The empty dependency list ties the log to mounting, so refreshing the list does not count as
  // another view.
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_BROADCAST_ATTENDANCE), []);

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <TitledList
        title="방송 참여 안내"
        data={formEventList}
        renderItem={({ item }) => (
          <OfflineEventListItem
            title={item.title}
            status={item.status}
            onPress={() => navigation.navigate('OfflineEventFormScreen', { formId: item.id })}
          />
        )}
        refreshing={isRefreshing}
        onRefresh={() => void handleRefresh()}
      />
    </SafeAreaView>
  );
}

export default withSuspenseFallback(OfflineEventListScreen, LoadingPage);
