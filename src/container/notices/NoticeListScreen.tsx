/*
 * Lists the notices page by page and opens the one that is pressed. A route that carries an id, as
 * from a link, leads straight on to that notice, with the list beneath it to go back to. Loading,
 * refreshing and further pages come from useGetNoticeList, and TitledList draws the rows.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useRefreshControl } from '@/data';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { NoticeListItem } from './NoticeListItem';
import { TitledList } from './TitledList';
import { useGetNoticeList } from './useGetNoticeList';

/** The selected artist's announcements. */
function NoticeListScreen({ navigation, route }: MainScreenProps<'NoticeListScreen'>) {
  const { t } = useTranslation();
  const notices = useGetNoticeList();
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [notices.refetch],
  });
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_NOTICE), []);

  const id = route.params?.id;
  // Clearing the id changes the effect's dependency, so this runs a second time and stops at the
  // first check. The id is copied before that, so the detail screen keeps its own.
  const openNoticeOfLink = useEffectEvent(() => {
    if (!id) return;
    navigation.navigate('NoticeDetailScreen', { id: Number(id) });
    // Or it would open again whenever the list is drawn anew.
    navigation.setParams({ id: undefined });
  });
  useEffect(() => openNoticeOfLink(), [id]);

  // A pressed card sends logParams along, which the detail screen adds to its view event. A notice
  // opened by the route's id has none, so the two can be told apart in the logs.
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <TitledList
        title={t('NOTICE_ANNOUNCEMENT_TITLE')}
        data={notices.noticeList}
        renderItem={({ item }) => (
          <NoticeListItem
            title={item.title}
            type={item.category}
            date={item.activeAt}
            onPress={() =>
              navigation.navigate('NoticeDetailScreen', {
                id: item.id,
                logParams: { from: 'activity' },
              })
            }
          />
        )}
        refreshing={isRefreshing}
        onRefresh={() => void handleRefresh()}
        onEndReached={notices.fetchNextPage}
        isLoadingMore={notices.isFetchingNextPage}
      />
    </SafeAreaView>
  );
}

/**
 * The list's query suspends on its first load, and this wrapper shows LoadingPage for that time.
 */
export default withSuspenseFallback(NoticeListScreen, LoadingPage);
