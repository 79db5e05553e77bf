/*
 * Holds which ranking the screen shows and gives the page its actions. The kind and the chosen
 * member are separate states, and the member id handed out is derived from both. Analytics go
 * through one `log`, which adds the segment of the kind now showing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import type { MemberItem } from '@/design-system/components/memberPicker';
import { ACTIVITY_RANK_KIND_ANALYTICS_VALUES, ActivityRankKind } from '@/domain/rankings';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';

/** Which ranking shows. The member stays chosen while that of all votes does, which has none. */
export function useRankingViewModel({ navigation, route }: MainScreenProps<'RankingScreen'>) {
  const [rankKind, setRankKind] = useState<ActivityRankKind>(
    route.params?.rankKind ?? ActivityRankKind.Vossel,
  );
  const [chosen, setChosen] = useState<readonly MemberItem[]>([]);
  const member = chosen[0];
  const hasMembers = rankKind !== ActivityRankKind.Solvane;

  const segment = ACTIVITY_RANK_KIND_ANALYTICS_VALUES[rankKind];
  // The caller's properties are spread last, so a `segment` among them wins over the current one.
  // `selectKind` relies on this to log the kind being chosen while the state still holds the old
  // one.
  const log = (event: string, properties?: EventProperties) =>
    logEvent(event, { segment, ...properties });

  // As an effect event this reads the latest kind and member name without depending on them. The
  // effect below runs on mount and when the kind or the member's id changes, so a new name under
  // the same id logs nothing.
  const logFilter = useEffectEvent(() =>
    log(ANALYTICS_EVENT_KEY.APPLY_ACTIVITY_RANKING_FILTER, { member: member?.name ?? 'All' }),
  );
  useEffect(() => logFilter(), [rankKind, member?.id]);

  return {
    rankKind,
    memberId: hasMembers && member ? Number(member.id) : undefined,
    hasMembers,
    chosen,
    setChosen,
    log,
    goBack: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_RANKING_BACK);
      navigation.goBack();
    },
    selectKind: (kind: ActivityRankKind) => {
      log(ANALYTICS_EVENT_KEY.CLICK_ACTIVITY_RANKING_BACK, {
        from: 'ranking_detail',
        segment: ACTIVITY_RANK_KIND_ANALYTICS_VALUES[kind],
      });
      setRankKind(kind);
    },
  };
}

export type LogRanking = ReturnType<typeof useRankingViewModel>['log'];
