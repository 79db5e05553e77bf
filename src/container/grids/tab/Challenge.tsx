/*
 * Lays out the challenge tab in two layers. The outer one picks a skeleton by the artist's
 * category and sets up the waiting and failure views; the inner one reads the data and passes it
 * from the view model to the board, the season selector and the list. Choices and presses go back
 * to the same view model, which then hands down other editions or opens a page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import { Section, TabErrorOccurredView } from '@/design-system/components/failure';
import { PullToRefresh } from '@/design-system/components/refresh';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import { useArtistCategory } from '@/stores';
import { GridList } from './GridList';
import { GridListSkeletonA, GridListSkeletonB } from './GridListSkeleton';
import { GridSeasonSelector } from './GridSeasonSelector';
import { GridTabBoard } from './GridTabBoard';
import { useChallengeTabViewModel } from './useChallengeTabViewModel';

/** The grids of the selected artist, season by season. */
export default function Challenge() {
  const isCategoryA = useArtistCategory() === TavioArtistCategory.A;
  return (
    <View style={SCREEN_STYLE.container}>
      <Section
        waiting={isCategoryA ? <GridListSkeletonA /> : <GridListSkeletonB />}
        failed={(retry) => <TabErrorOccurredView onRefresh={retry} />}
      >
        <ChallengeTabGridList />
      </Section>
    </View>
  );
}

/**
 * Stands apart from `Challenge` because its view model suspends while data is loading: the hook
 * has to run below `Section`, whose skeleton then takes its place.
 */
function ChallengeTabGridList() {
  const tab = useChallengeTabViewModel();
  // The board is tested against undefined, not for truth, so that a count of 0 is still shown.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={false} onRefresh={tab.onRefresh} />}
    >
      {tab.totalCompletedGridCount !== undefined && (
        <GridTabBoard totalCompletedGrids={tab.totalCompletedGridCount} />
      )}
      <View style={styles.divider} />
      <GridSeasonSelector
        current={tab.season}
        seasons={tab.seasons}
        onSelected={tab.onSeasonSelected}
      />
      <GridList
        editions={tab.editions}
        onItemPress={(edition) => void tab.onEditionPress(edition)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  divider: {
    height: 1,
    marginHorizontal: 16,
    marginBottom: 12,
    backgroundColor: tavioColors.Mono800,
  },
});
