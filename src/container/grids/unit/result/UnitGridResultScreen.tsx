/*
 * Runs the show that follows a completed grid and decides when it may begin. The film, the used
 * cards and the reward are mounted at once beneath an opaque cover and report through setReady;
 * from that useStartOfShow derives isAnimationStart, which lifts the cover and sets the parts
 * going. They then keep time by their own delays: the first card flies at 150 ms, the light comes
 * at 1700 and the reward at 2500. Changing one of these delays means looking at the others.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TRANSITION_MS, useSpinResultLoadState, useStartOfShow } from '@/container/reveal';
import { staticAsset } from '@/core/config';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { FullScreenVideo } from '@/design-system/components/fullScreen';
import { LinearLoading } from '@/design-system/components/loading';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { TavioLoading } from '@/design-system/overlays/loading';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { useGetGridStatusResult } from '../../result/useGetGridStatusResult';
import { useShareGridResult } from '../../result/useShareGridResult';
import { UnitGridResultFirstAnimation } from './UnitGridResultFirstAnimation';
import { UnitGridResultLottie } from './UnitGridResultLottie';
import { UnitGridResultVosselAnimation } from './UnitGridResultVosselAnimation';

const FILM = staticAsset('unit-grid-result.mp4');

/** Shows how two members' cards became one of both. Only its button "again" leads on. */
function UnitGridResult({ navigation, route }: MainScreenProps<'UnitGridResultScreen'>) {
  const { gridStatusId, editionId } = route.params;
  const result = useGetGridStatusResult({ gridStatusId });
  const { rewardCollection, usedCollections } = result;
  // A Set keeps the order of first appearance, so two cards of Mireth and two of Tovelle give the
  // two names in that order.
  const memberNames = [...new Set(usedCollections.map(({ member }) => member))];
  const frontImages = usedCollections.map(({ frontImage }) => frontImage);
  const logProps = {
    season: rewardCollection.season,
    edition: editionId,
    member: memberNames.join(', '),
    type: 'unit',
  };
  const { isSharing, share } = useShareGridResult({ gridStatusId, logProps });
  useNoBackWhile(true);

  // An effect event reads the latest logProps without being a dependency, so the view is logged
  // once per mounting.
  const logView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_GRID_COMPLETE_SHARE, logProps),
  );
  useEffect(() => logView(), []);

  const [hasFilm, setHasFilm] = useState(true);
  const { isAllReady, setReady } = useSpinResultLoadState(['film', 'used cards', 'reward']);
  const isAnimationStart = useStartOfShow(isAllReady, TRANSITION_MS);

  const startAgain = () => {
    logEvent(ANALYTICS_EVENT_KEY.CLICK_GRID_RETRY_CTA, logProps);
    // The result is replaced, so it isn't left beneath the new grid page.
    navigation.replace('UnitGridScreen', { editionId });
  };

  // The light is mounted at the start because its delay counts from mounting. The others must be
  // there earlier, to load what they show.
  return (
    <View style={styles.page}>
      {hasFilm && (
        <FullScreenVideo
          sourceUri={FILM}
          paused={!isAnimationStart}
          onVideoLoad={() => setReady('film')}
          onError={() => {
            // The show goes on without its film: the player is taken away, and 'film' still counts
            // as ready, or the cover would never lift.
            setHasFilm(false);
            setReady('film');
          }}
        />
      )}
      <UnitGridResultFirstAnimation
        frontImages={frontImages}
        isAnimationStart={isAnimationStart}
        onImagesLoadEnd={() => setReady('used cards')}
      />
      {isAnimationStart && <UnitGridResultLottie />}
      <UnitGridResultVosselAnimation
        result={result}
        memberNames={memberNames}
        frontImages={frontImages}
        isAnimationStart={isAnimationStart}
        onReady={() => setReady('reward')}
        onFinishButtonClick={startAgain}
        onShareButtonClick={() => void share()}
      />
      {!isAnimationStart && (
        <View style={styles.cover}>
          <LinearLoading />
        </View>
      )}
      {isSharing && <TavioLoading />}
    </View>
  );
}

export default withSuspenseFallback(UnitGridResult);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: tavioColors.Mono900 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: tavioColors.Mono900 },
});
