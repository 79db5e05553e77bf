/*
 * Shows the exclusive contents as a paged list under an app bar and reports the visit. The view
 * model supplies the rows and the handlers for refreshing, paging, pressing and going back. Its
 * query suspends the component until the first page is there, so the export is wrapped in a
 * fallback.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LongList } from '@/design-system/components/longList';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SharedUIStore } from '@/stores';
import { NewsTavioExclusiveItem } from './NewsTavioExclusiveItem';
import { useNewsTavioExclusiveListViewModel } from './useNewsTavioExclusiveListViewModel';

type Props = MainScreenProps<'NewsTavioExclusiveListScreen'>;

/** Videos and pages for the selected artist's fans alone, newest first. */
function NewsTavioExclusiveListScreen({ navigation }: Props) {
  // As this hook can suspend, the effects below run only once the first page is there. A visit
  // that ends earlier is not logged as a view.
  const list = useNewsTavioExclusiveListViewModel(navigation);
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_EXCLUSIVE), []);
  // Runs on each focus, so the name is set again when the fan returns from a screen that was
  // opened on top.
  useFocusEffect(() =>
    SharedUIStore.getState().setScreenName(SCREEN_NAME.NEWS_EXCLUSIVE_LIST_SCREEN),
  );

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK_SHOP_VUNO} onLeftClick={list.onBackPressed} />
      <LongList
        data={list.exclusiveItems}
        keyExtractor={({ id }) => String(id)}
        hasStatelessRows
        renderItem={({ item }) => (
          <NewsTavioExclusiveItem
            content={item}
            onPress={() => list.onClickExclusiveContent(item)}
          />
        )}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        refreshing={list.refreshing}
        onRefresh={list.onRefresh}
        onEndReached={list.onPagination}
        isLoadingMore={list.isLoadingMore}
      />
    </SafeAreaView>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 52 },
  gap: { height: 24 },
});

/**
 * The boundary stands outside the component, because a component can't catch its own suspension.
 */
export default withSuspenseFallback(NewsTavioExclusiveListScreen);
