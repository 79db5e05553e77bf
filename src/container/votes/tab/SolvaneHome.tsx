/*
 * Builds the tab from the top down: the row to the explanation, the votes that are open or coming,
 * and the past ones. SolvaneHome sets up the frame, with a skeleton for waiting and an error view
 * with a retry. Solvanes inside it reads the data through useSolvaneHomeViewModel and draws it.
 * The route's params, if any, describe a mission and reach both the view model and the row.
 */
import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DarkMainCard } from '@/design-system/components';
import { Section, TabErrorOccurredView } from '@/design-system/components/failure';
import { PullToRefresh } from '@/design-system/components/refresh';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { AttendanceMissionParams } from '@/navigation/main/params/common';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { OnboardingRow } from './OnboardingRow';
import { PastSolvanes } from './PastSolvanes';
import { SolvaneHomeSkeleton } from './SolvaneHomeSkeleton';
import { useSolvaneHomeViewModel } from './useSolvaneHomeViewModel';
import { useVisits } from './useVisits';

/** Home's tab for what fans decide: the votes of the selected artist. */
export default function SolvaneHome(props: BottomTabScreenProps<HomeTabParamList, 'Solvane'>) {
  // Stands outside the Section, so it runs whether the votes are still loading, have failed or are
  // on the page.
  useVisits(props);
  return (
    <View style={SCREEN_STYLE.container}>
      <Section
        waiting={<SolvaneHomeSkeleton />}
        failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
      >
        <Solvanes mission={props.route.params ?? {}} />
      </Section>
    </View>
  );
}

/**
 * A component of its own because its view model can suspend while it reads from storage. It has to
 * do so below the Section for the skeleton to take its place. The row to the explanation shows
 * until the fan has confirmed it, and a mission with coach marks brings it back even after that.
 */
function Solvanes({ mission }: { mission: AttendanceMissionParams }) {
  const { t } = useTranslation();
  const tab = useSolvaneHomeViewModel(mission);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={tab.refreshing} onRefresh={tab.onRefresh} />}
      contentContainerStyle={styles.content}
    >
      {(tab.isOnboardingShow || mission.isShowCoachMarks) && (
        <OnboardingRow
          isShowCoachMarks={mission.isShowCoachMarks}
          onPress={tab.onOnboardingPress}
        />
      )}
      <Text role="heading" style={styles.title}>
        {t('SOLVANE_TAB_ONGOING')}
      </Text>
      {tab.ongoingSolvaneList.length === 0 ? (
        <Text style={styles.empty}>{t('SOLVANE_ONGOING_IS_EMPTY')}</Text>
      ) : (
        <View style={styles.cards}>
          {tab.ongoingSolvaneList.map((solvane) => (
            <DarkMainCard
              key={solvane.solvaneId}
              imageUrl={solvane.imageUrl}
              mainTitleText={solvane.mainTitleText}
              timeStampInfoText={solvane.timeStampInfoText}
              isActive={solvane.isActive}
              labelType={solvane.labelType}
              pollsLength={solvane.pollsLength}
              ongoingPollIdx={solvane.ongoingPollIdx}
              onPress={() => tab.onSolvanePress(solvane)}
            />
          ))}
        </View>
      )}
      {tab.pastSolvaneList.length > 0 && (
        <PastSolvanes solvanes={tab.pastSolvaneList} onMorePress={tab.onMorePress} />
      )}
    </ScrollView>
  );
}

/**
 * On a screen 600 wide the page stays at 430, centred with 85 on either side, and its cards are
 * 390 wide.
 */
const styles = StyleSheet.create({
  content: { alignSelf: 'center', width: '100%', maxWidth: 430, paddingTop: 16, paddingBottom: 48 },
  title: { ...tavioTypography.TitleSB20, marginHorizontal: 20, marginVertical: 12 },
  empty: {
    ...tavioTypography.BodyR14,
    paddingVertical: 72,
    color: tavioColors.Mono500,
    textAlign: 'center',
  },
  cards: { gap: 16, paddingHorizontal: 20 },
});
