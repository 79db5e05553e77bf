/*
 * Lays out the history page: the app bar, the tabs with their chips, the list of one month and the
 * sheet that picks the month. The choices and their handlers come from the view model, and this
 * component only passes them down. The list and the sheet each wait in a Suspense boundary of
 * their own, so neither hides the other while it loads.
 */
import { Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { PureLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { FilterPeriodPickerBottomSheet } from '../periodPicker/FilterPeriodPickerBottomSheet';
import { HistoryList } from './HistoryList';
import { Tabs } from './Tabs';
import { useActivityHistoryViewModel } from './useActivityHistoryViewModel';

/** What somebody has done with the selected artist, month by month. */
function ActivityHistoryScreen(props: MainScreenProps<'ActivityHistoryScreen'>) {
  const { t } = useTranslation();
  // The safe area covers only the top edge. The bottom inset goes into the list's padding instead,
  // so rows scroll to the screen's edge and the last one still comes clear of it: an inset of 34
  // gives 58.
  const { bottom } = useSafeAreaInsets();
  // The route may come without params. The user id is then undefined, which stands for the
  // signed-in user.
  const userId = props.route.params?.userId;
  const page = useActivityHistoryViewModel(props);
  const { historyType, period } = page;

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title={t('ACTIVITY_HISTORY_SCREEN_TITLE')}
        onLeftClick={page.goBack}
      />
      <Tabs
        selectedTab={page.tab}
        selectedFilter={page.chip}
        setSelectedTab={page.selectTab}
        setSelectedFilter={page.selectChip}
      />
      {/* Only the list waits: a fan can still choose something else, or leave. */}
      <View style={styles.list}>
        {/* Each choice begins at the top. */}
        <Suspense key={[historyType, period.year, period.month].join()} fallback={<PureLoading />}>
          <HistoryList
            userId={userId}
            historyType={historyType}
            selectedFilterPeriod={period}
            openPeriodPicker={page.openPeriodPicker}
            contentContainerStyle={{ paddingBottom: bottom + 24 }}
          />
        </Suspense>
      </View>
      <Suspense>
        <FilterPeriodPickerBottomSheet
          userId={userId}
          isBottomSheetVisible={page.isBottomSheetVisible}
          closeBottomSheet={page.closeBottomSheet}
          selection={period}
          onSelectionChanged={page.applyPeriod}
        />
      </Suspense>
    </SafeAreaView>
  );
}

/**
 * The boundaries inside the screen cannot catch a wait in the screen's own hooks, because they
 * stand below it. This wrapper lies outside and can.
 */
export default withSuspenseFallback(ActivityHistoryScreen);

const styles = StyleSheet.create({ list: { flex: 1 } });
