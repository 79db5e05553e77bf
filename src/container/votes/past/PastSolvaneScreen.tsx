/*
 * Lists the ended votes below a title bar, with their number on top. The screen itself draws the
 * bar and logs its opening once, while the list is a component of its own that reads the votes and
 * hands each to a row.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { DarkTotalSortFilter } from '@/design-system/components';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { LongList } from '@/design-system/components/longList';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { PastSolvaneItem } from './PastSolvaneItem';
import { usePastSolvaneViewModel } from './usePastSolvaneViewModel';

/** All votes of the selected artist that have ended. */
export default function PastSolvaneScreen({ navigation }: MainScreenProps<'PastSolvaneScreen'>) {
  const { t } = useTranslation();
  useEffect(() => logEvent(ANALYTICS_EVENT_KEY.VIEW_SOLVANE_HISTORY), []);
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title={t('SOLVANE_TAB_PAST_SOLVANE')}
        onLeftClick={navigation.goBack}
      />
      <PastSolvanes />
    </SafeAreaView>
  );
}

/**
 * Only the list is wrapped, so the bar and its way back stay while the votes load. The wrapping is
 * done once, outside the screen: done at each drawing, it would make a new component and mount the
 * list anew.
 */
const PastSolvanes = withSuspenseFallback(PastSolvaneList, ProgressBar, { isTabScreen: true });

function PastSolvaneList() {
  const { t } = useTranslation();
  const { pastSolvaneList, isRefetching, onRefresh } = usePastSolvaneViewModel();
  // The order is the one in which the votes arrive, and the filter's text is only a label. Rows
  // count as stateless because PastSolvaneItem keeps no state, which must stay so for the flag to
  // hold.
  return (
    <>
      <DarkTotalSortFilter
        totalNum={pastSolvaneList.length}
        filterText={t('SOLVANE_SORT_LATEST')}
      />
      <LongList
        data={pastSolvaneList}
        keyExtractor={({ solvaneId }) => String(solvaneId)}
        hasStatelessRows
        renderItem={({ item }) => <PastSolvaneItem solvane={item} from="list" />}
        contentContainerStyle={styles.list}
        refreshing={isRefetching}
        onRefresh={onRefresh}
      />
    </>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 50 } });
