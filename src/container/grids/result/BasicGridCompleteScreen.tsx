/*
 * Shows the outcome of a completed grid: the cards that were used, around the reward they brought,
 * with a footer to share it or start again. The route brings only ids; everything else is loaded
 * by `gridStatusId`, and season and member are read from the reward card. The same three values go
 * with each event logged here and into the sharing hook. While a share is under way, a loading
 * layer is drawn last, over the whole page.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TavioArtistCategory } from '@/constants/enumerations';
import { GridBoard } from '@/container/gridSlots';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { TavioVosselFront } from '@/design-system/cards';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { VerticalSpacer } from '@/design-system/components/spacers';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useArtistStore } from '@/stores';
import { GridCompleteFooter } from './GridCompleteFooter';
import { GridCompleteHeaderSection } from './GridCompleteHeaderSection';
import { GridResultWash } from './GridResultWash';
import { useGetGridStatusResult } from './useGetGridStatusResult';
import { useShareGridResult } from './useShareGridResult';

/** Lower screens have less space around the grid, or the buttons would cover its last card. */
const FULL_HEIGHT = 760;
/** What lies above and below the grid then. */
const REST_HEIGHT = 314;
/** Three cards side by side, over as many below each other. */
const GRID_RATIO = 0.66;

/** A member's grid that the fan has completed. Only its button "again" leads on. */
function BasicGridComplete({ navigation, route }: MainScreenProps<'BasicGridComplete'>) {
  const { t } = useTranslation();
  const { gridStatusId, editionId } = route.params;
  // The result is read without a check for loading or failure, which the Suspense wrapper at the
  // export has to cover. Nothing below runs before the data is there, so the view is logged only
  // once there is something to see.
  const result = useGetGridStatusResult({ gridStatusId });
  const { season, member } = result.rewardCollection;
  const artist = useArtistStore((state) => state.currentArtistInfo);
  const logProps = { season, edition: editionId, member };
  const { isSharing, share } = useShareGridResult({ gridStatusId, logProps });
  const { height } = useWindowDimensions();
  // A low screen saves 44 above the header and 48 around the board. The board's width is limited
  // at every height: a window of 700 leaves (700 - 314) * 0.66, about 255, for it.
  const isLow = height < FULL_HEIGHT;
  useNoBackWhile(true);

  // An effect event reads the values of the latest render, so the effect can do without
  // dependencies and logs once per mount. Without an artist at that moment, nothing is logged.
  const logView = useEffectEvent(() => {
    if (artist) logEvent(ANALYTICS_EVENT_KEY.VIEW_GRID_COMPLETE_SHARE, logProps);
  });
  useEffect(() => logView(), []);

  const startAgain = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_GRID_RETRY_CTA, logProps);
    // Replaces the page, so that going back from the new grid doesn't lead to this result again.
    // The new grid opens with the season, edition and member of this one.
    navigation.replace('ChallengeGrid', { season, editionId, initialMember: member });
  };

  // Only this category has the grid's own title after the season. Others, and a missing artist,
  // get the season alone.
  const isCategoryA = artist?.category === TavioArtistCategory.A;
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <GridResultWash gridColor={result.gridColor} />
      <ScrollView contentContainerStyle={styles.content}>
        <VerticalSpacer size={isLow ? 24 : 68} />
        <GridCompleteHeaderSection
          memberName={member}
          title={t('GRID_HEADER_TITLE', {
            gridName: isCategoryA ? `${season} ${result.gridTitle}` : season,
          })}
          completedCount={result.completedCount}
        />
        <View style={[styles.board, isLow && styles.lowBoard]}>
          <GridBoard
            slots={result.usedCollections.map((card) => (
              <TavioVosselFront key={card.collectionId} vossel={card} isInfoVisible={false} />
            ))}
            style={{ maxWidth: (height - REST_HEIGHT) * GRID_RATIO }}
            reward={<TavioVosselFront vossel={result.rewardCollection} isInfoVisible={false} />}
          />
        </View>
      </ScrollView>
      <GridCompleteFooter
        completedAt={result.completedAt}
        onAgainPress={startAgain}
        onSharePress={() => void share()}
      />
      {isSharing && <TavioLoading />}
    </SafeAreaView>
  );
}

/**
 * The wrapper has to stay around the page, as the page itself draws nothing for the time before
 * its result.
 */
export default withSuspenseFallback(BasicGridComplete);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  board: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 60,
    paddingVertical: 40,
  },
  lowBoard: { paddingVertical: 16 },
});
