/*
 * Draws the running or completed grid and joins the hooks behind it. The view model finds the
 * current mission, the pack count tells whether that mission is done but not yet counted, and the
 * animation hook takes this into account when it flies a card into its slot. Their results meet in
 * MissionGrid, while the flying card, the banner and the loading overlay lie above the scrolled
 * content. One refetch function serves the pack count, the animation and pull to refresh.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { TavioArtistCategory } from '@/constants/enumerations';
import {
  AttendanceRewardSelectCardAnimation,
  useAttendanceOnboardingAnimation,
} from '@/container/gridSlots';
import { useRefreshControl } from '@/data';
import { assets } from '@/design-system/assets';
import { PullToRefresh } from '@/design-system/components/refresh';
import { SnackbarBanner } from '@/design-system/components/snackbarBanner';
import { TavioLoading } from '@/design-system/overlays/loading';
import type { AttendanceChallenge } from '@/domain/attendance';
import type { Vossel } from '@/domain/cards';
import { useArtistCategory } from '@/stores';
import { AttendanceOnboardingInProgressContentHeader } from './AttendanceOnboardingInProgressContentHeader';
import { MissionGrid } from './MissionGrid';
import { useCountOfPack } from './useCountOfPack';
import { useMissionGridViewModel } from './useMissionGridViewModel';

interface InProgressContentProps {
  /**
   * Must be the challenge with stages, as the caller checks before it draws this.
   */
  challenge: AttendanceChallenge;
  /** The special card, once it is claimed. */
  claimedVossel?: Vossel;
  /**
   * The promise's value is of unknown type, so it serves to tell when the reload has ended, not to
   * hand over data.
   */
  refetch: () => Promise<unknown>;
  /** The mission that has just been done: its card flies into its slot. */
  rewardAnimationStageName?: string;
}

/** The eight missions of the Start challenge, and what they lead to. */
export function AttendanceOnboardingInProgressContent({
  challenge,
  claimedVossel,
  refetch,
  rewardAnimationStageName,
}: InProgressContentProps) {
  // Two claimed cards are in play. The challenge's own, renamed here, gives the grid its name,
  // while the one from the props is drawn in the middle of the grid.
  const { stages, rewardMember = '', endAt, claimedVossel: claimed } = challenge;
  const grid = useMissionGridViewModel({ challenge, rewardAnimationStageName });
  // Needs the view model's current mission, so it has to come after it. Its result goes on to the
  // animation and to the grid, where it holds back the next mission's button.
  const isBeingCounted = useCountOfPack(grid.currentStage, refetch);
  const flight = useAttendanceOnboardingAnimation({
    rewardAnimationStageName,
    stages,
    refetch,
    isBeingCounted,
  });
  const { isRefreshing, handleRefresh } = useRefreshControl({ refetchFunctions: [refetch] });
  const isCategoryA = useArtistCategory() === TavioArtistCategory.A;
  // Stays undefined until the special card is claimed, and the header takes exactly that as the
  // sign that the challenge still runs. In category A a season "S1" and an edition kind "E2" give
  // "S1 E2"; elsewhere the name is just "S1".
  const gridName =
    claimed && (isCategoryA ? `${claimed.season} ${claimed.editionKind}` : claimed.season);

  // The flying card is a sibling of the ScrollView, not a child, so it is neither clipped nor
  // scrolled with the grid.
  return (
    <View style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={
          <PullToRefresh refreshing={isRefreshing} onRefresh={() => void handleRefresh()} />
        }
        contentContainerStyle={[styles.content, grid.isBannerVisible && styles.aboveBanner]}
      >
        <AttendanceOnboardingInProgressContentHeader
          artistName={rewardMember}
          endDate={new Date(endAt)}
          gridCompleteTitle={gridName}
        />
        <MissionGrid
          challenge={challenge}
          currentStage={grid.currentStage}
          isBeingCounted={isBeingCounted}
          claimedVossel={claimedVossel}
          flight={flight}
          onMissionPress={grid.onGridSlotItemPressed}
          onRewardPress={grid.onGridCompleteCTAPressed}
        />
      </ScrollView>
      {grid.isBannerVisible && (
        <SnackbarBanner
          message="ATTENDANCE_GRID_ONBOARDING_IN_PROGRESS_BANNER"
          iconSource={assets.IMAGE_GRID_TEXT}
          containerStyle={styles.banner}
          onPress={grid.onBannerPress}
          onClose={grid.closeBanner}
        />
      )}
      <AttendanceRewardSelectCardAnimation
        visible={flight.isAnimationVisible}
        targetLayout={flight.animationTargetSlotLayout}
        imageUrl={flight.animationTargetThumbnail}
        onArrival={flight.handleArrival}
        onAnimationComplete={flight.handleAnimationComplete}
      />
      {(grid.isClaiming || flight.isAnimationPending) && <TavioLoading isDelay={false} />}
    </View>
  );
}

/**
 * The banner floats over the content, 16 points from the bottom. The extra padding of 72 leaves 56
 * points for the banner itself, so the end of the grid can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 32 },
  aboveBanner: { paddingBottom: 72 },
  banner: { position: 'absolute', bottom: 16, left: 32, right: 32 },
});
