import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { useCurrentArtistId } from '@/data';
import { useIsInFront } from '@/design-system/hooks/useIsInFront';
import type { MimoraTabParamList } from '@/navigation/main/params/tabs';

/**
 * Logs each visit to an artist's posts. The hint of a mission goes with the first visit; the mission itself
 * stays until it is done, for a fan may think twice about a photo. It belongs to one artist.
 */
export function useMimoraVisits({
  navigation,
  route: { params },
}: BottomTabScreenProps<MimoraTabParamList, 'today'>): void {
  const isInFront = useIsInFront();
  const artistId = useCurrentArtistId();

  const onVisit = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_MIMORA, {
      segment: 'today',
      type: params?.challengeId ? 'start' : undefined,
    }),
  );
  // Tabs draw their pages a little later than they come to the front, and the parameters come with that.
  const isDrawnInFront = useDeferredValue(isInFront);
  useEffect(() => {
    if (isDrawnInFront) onVisit();
  }, [isDrawnInFront, artistId]);

  useEffect(() => {
    if (!isInFront) navigation.setParams({ isShowCoachMarks: undefined });
  }, [isInFront, navigation]);

  const artistBefore = useRef(artistId);
  useEffect(() => {
    if (artistBefore.current === artistId) return;
    artistBefore.current = artistId;
    const mission = { challengeId: undefined, stageName: undefined, rewardMember: undefined };
    navigation.setParams({ isShowCoachMarks: undefined, ...mission });
  }, [artistId, navigation]);
}
