import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent, SCREEN_NAME } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import type { HomeTabParamList } from '@/navigation/main/params/tabs';
import { SharedUIStore } from '@/stores';
import { missionEntry } from '../onboarding/missionEntry';

/** Logs each visit to the votes of an artist. With it ends the mission that has led here, if any. */
export function useVisits({
  navigation,
  route: { params },
}: BottomTabScreenProps<HomeTabParamList, 'Solvane'>): void {
  const isInFront = useIsInFront();
  const artistId = useCurrentArtistId();

  const onVisit = useEffectEvent(() => {
    SharedUIStore.getState().setScreenName(SCREEN_NAME.SOLVANE_SCREEN);
    logEvent(ANALYTICS_EVENT_KEY.VIEW_SOLVANE, missionEntry(params?.rewardMember));
  });
  // Tabs draw their pages a little later than they come to the front, and the parameters come with that.
  const isDrawnInFront = useDeferredValue(isInFront);
  useEffect(() => {
    if (isDrawnInFront) onVisit();
  }, [isDrawnInFront, artistId]);

  const artistBefore = useRef(artistId);
  useEffect(() => {
    const isOtherArtist = artistBefore.current !== artistId;
    artistBefore.current = artistId;
    if (isInFront && !isOtherArtist) return;
    navigation.setParams({
      isShowCoachMarks: undefined,
      challengeId: undefined,
      stageName: undefined,
      rewardMember: undefined,
    });
  }, [isInFront, artistId, navigation]);
}
