/*
 * Lays out the ranking screen: title, season and time, tabs, member filter and the places
 * themselves. useRankingViewModel supplies the chosen kind and member and the handlers; tabs and
 * filter change them, and the new values flow down to RankingTime and RankingPlaces. These two sit
 * in separate Sections, so one can wait or fail without taking the other away. The wrapper at the
 * end starts everything afresh for another artist.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useCurrentArtistId } from '@/data';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import {
  ErrorOccurredContent,
  Section,
  withErrorBoundary,
} from '@/design-system/components/failure';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioTypography } from '@/design-system/tokens';
import { ACTIVITY_RANK_KIND_VALUES } from '@/domain/rankings';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ActivityRankingTabBar } from './ActivityRankingTabBar';
import { MemberFilter } from './MemberFilter';
import { RankingPlaces } from './RankingPlaces';
import { RankingSkeleton } from './RankingSkeleton';
import { RankingTime } from './RankingTime';
import { useRankingViewModel } from './useRankingViewModel';

/** One ranking of the selected artist's fans: the fan's own place, and the first ten. */
function Ranking(props: MainScreenProps<'RankingScreen'>) {
  const { t } = useTranslation();
  const { rankKind, memberId, hasMembers, chosen, setChosen, log, goBack, selectKind } =
    useRankingViewModel(props);
  // Counts the presses on retry. Its value means nothing by itself; it only has to differ from the
  // last one.
  const [tries, setTries] = useState(0);
  // Names what is on show, as one string. Kind K with member 5 gives "K,5,0", and "K,5,1" after a
  // retry; without a member the middle part is empty. As key it mounts the places anew, while as
  // retryOn it goes to the Section around the time, which stays mounted.
  const shown = [rankKind, memberId, tries].join();
  // Handed to both Sections, so that time and places are asked for the same kind and member.
  const ranking = { rankKind, memberId, log };

  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={goBack} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {t('ACTIVITY_RANKING_DETAIL_TITLE')}
        </Text>
        <View style={styles.time}>
          <Section retryOn={shown}>
            <RankingTime {...ranking} />
          </Section>
        </View>
        <ActivityRankingTabBar
          tabTitleList={ACTIVITY_RANK_KIND_VALUES}
          selectedTab={rankKind}
          setSelectedTab={selectKind}
        />
        {hasMembers ? (
          <MemberFilter chosen={chosen} onChoose={setChosen} log={log} />
        ) : (
          <View style={styles.noFilter} />
        )}
        <Section
          // Nothing of the last ranking may stand under the next one's tab.
          key={shown}
          waiting={<RankingSkeleton />}
          failed={() => <ErrorOccurredContent onRefresh={() => setTries(tries + 1)} />}
        >
          <RankingPlaces {...ranking} />
        </Section>
      </ScrollView>
    </SafeAreaView>
  );
}

function RankingScreen(props: MainScreenProps<'RankingScreen'>) {
  // Another artist has other members to choose from.
  return <Ranking key={useCurrentArtistId()} {...props} />;
}

/**
 * The boundary also covers what lies outside both Sections, such as an error thrown while
 * useRankingViewModel runs.
 */
export default withErrorBoundary(RankingScreen);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  title: { ...tavioTypography.LargetitleSB24, paddingTop: 8, paddingHorizontal: 16 },
  time: { minHeight: 60, paddingTop: 4, paddingHorizontal: 16 },
  noFilter: { height: 16 },
});
