/*
 * Draws one vote's page from the route's id: the view model turns the id into texts, poll lists
 * and handlers, and the sections below only show what they are handed. How far the page has been
 * scrolled decides whether the voting panel stands at the lower edge or waits below it. Pulling
 * down and pressing the panel's button both go back to the view model.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DarkBottomSheetCTA } from '@/design-system/components';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { PullToRefresh } from '@/design-system/components/refresh';
import { useScreenDimensions } from '@/design-system/hooks/useScreenDimensions';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { SolvaneBodyDisplay } from './SolvaneBodyDisplay';
import { SolvaneMainInfo } from './SolvaneMainInfo';
import { SolvanePastPollsInfo } from './SolvanePastPollsInfo';
import { SolvaneUpcomingPollsInfo } from './SolvaneUpcomingPollsInfo';
import { useScrolledFar } from './useScrolledFar';
import { useSolvaneDescriptionViewModel } from './useSolvaneDescriptionViewModel';

type Props = MainScreenProps<'SolvaneDescription'>;

/** The page of one vote: what it is about, and the way into it. */
function SolvaneDescription({ navigation, route }: Props) {
  const { solvaneId } = route.params;
  const vote = useSolvaneDescriptionViewModel({ navigation, solvaneId });
  const { solvaneInfo, pollsLength } = vote;
  // False until the scroll view has reported the heights of its content and its window. The
  // handlers must go to this very scroll view, or the panel never comes up.
  const [hasScrolledFar, scrolling] = useScrolledFar();
  const { height } = useScreenDimensions();

  // The panel lies over the scroll view, not in it, so the empty room at the end lets the last of
  // the body be scrolled clear of it. While hidden it is moved down by half the screen, 400 on a
  // height of 800, and is kept from screen readers too.
  return (
    <SafeAreaView edges={['top']} style={[SCREEN_STYLE.container, styles.page]}>
      <AppBar variant={AppBarVariant.BACK_SHOP_VUNO} onLeftClick={navigation.goBack} />
      <ScrollView
        {...scrolling}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh refreshing={vote.refreshing} onRefresh={vote.onRefresh} />}
      >
        <SolvaneMainInfo solvaneInfo={solvaneInfo} pollsLength={pollsLength} />
        {vote.upcomingPollsList.length > 0 && (
          <SolvaneUpcomingPollsInfo
            upcomingPollsList={vote.upcomingPollsList}
            pollsLength={pollsLength}
          />
        )}
        {vote.pastPollsList.length > 0 && (
          <SolvanePastPollsInfo pastPollsList={vote.pastPollsList} pollsLength={pollsLength} />
        )}
        <SolvaneBodyDisplay body={vote.body} />
        <View style={styles.roomForPanel} />
      </ScrollView>
      <Animated.View
        aria-hidden={!hasScrolledFar}
        style={[styles.panel, { transform: [{ translateY: hasScrolledFar ? 0 : height / 2 }] }]}
      >
        <DarkBottomSheetCTA
          state={vote.votingState}
          vunoAmount={vote.myVunoAmount}
          onCTAButtonPress={vote.onNextButton}
        />
      </Animated.View>
    </SafeAreaView>
  );
}

const Page = withSuspenseFallback(SolvaneDescription, LoadingPage);

/** A link can lead from one vote to the next, which begins at its top and may be another artist's. */
export default function SolvaneDescriptionPage(props: Props) {
  // Another id gives another key, so React mounts the page anew: the scroll position and the state
  // of the panel start over, and the opening is logged for the new vote.
  return <Page key={props.route.params.solvaneId} {...props} />;
}

/**
 * The panel stays mounted and only its transform changes, which is what the transition animates.
 * The page cuts off what has been moved beyond its edge.
 */
const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  roomForPanel: { height: 200 },
  panel: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    transitionProperty: 'transform',
    transitionDuration: 300,
    transitionTimingFunction: 'ease-out',
  },
});
