/*
 * Puts together the result screen of a vote: a fixed app bar, and below it a scrolling page with a
 * summary and two tabs. The route's params go through Results into useSolvaneResultViewModel,
 * which supplies the data, the selected tab and the handlers. The tabs only draw what they are
 * handed.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SCREEN_NAME } from '@/core/analytics';
import { DarkButtonSegmented } from '@/design-system/components';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { ProgressBar } from '@/design-system/components/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SharedUIStore } from '@/stores';
import { MyRecord } from './MyRecord';
import { OverallResult } from './OverallResult';
import { SolvaneResultTotalSummary } from './SolvaneResultTotalSummary';
import { useSolvaneResultViewModel } from './useSolvaneResultViewModel';

type Props = MainScreenProps<'SolvaneResult'>;

/** How a vote has ended, and what the fan has done for it. */
export default function SolvaneResult({ navigation, route }: Props) {
  // Tied to focus and not to mounting, so the name is set again when the fan comes back from a
  // screen opened from here.
  useFocusEffect(() => SharedUIStore.getState().setScreenName(SCREEN_NAME.SOLVANE_DETAIL_SCREEN));
  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK_SHOP_VUNO} onLeftClick={navigation.goBack} />
      <Results navigation={navigation} {...route.params} />
    </SafeAreaView>
  );
}

/**
 * This runs while the module loads, which works because ResultTabs is a hoisted function
 * declaration. As a const arrow function further down it would not exist yet.
 */
const Results = withSuspenseFallback(ResultTabs, ProgressBar, { isTabScreen: true });

/**
 * Index 0 is the overall result, and the order of the titles must agree with that. Only the
 * selected tab is mounted, so polls opened in the first one are back to their initial state after
 * a switch.
 */
function ResultTabs(props: Pick<Props, 'navigation'> & Props['route']['params']) {
  const { t } = useTranslation();
  const { solvaneInfo, solvaneRecordDetails, ...screen } = useSolvaneResultViewModel(props);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      bounces={false}
      contentContainerStyle={styles.content}
    >
      <SolvaneResultTotalSummary solvaneInfo={solvaneInfo} onPressDetail={screen.onPressDetail} />
      <DarkButtonSegmented
        tabTitleList={[t('SOLVANE_RESULT'), t('SOLVANE_RESULT_MY')]}
        selectedTabIdx={screen.selectedTabIdx}
        setSelectedTabIdx={screen.setSelectedTabIdx}
        onPress={screen.onSegmentClicked}
      />
      {screen.selectedTabIdx === 0 ? (
        <OverallResult solvaneInfo={solvaneInfo} onPressUser={screen.onPressUser} />
      ) : (
        <MyRecord solvaneInfo={solvaneInfo} myVoteStatus={solvaneRecordDetails} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: 24, paddingTop: 16, paddingBottom: 40 } });
