import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import { invalidateQueriesByIncludes, QUERY_KEYS } from '@/data';
import { useNoBackWhile } from '@/design-system/hooks/useNoBackWhile';
import { useUntilHere } from '@/design-system/hooks/useUntilHere';
import { useGridRewardDialog } from '@/container/gridSlots';
import type { Vossel } from '@/domain/cards';
import {
  ongoingToGridStatus,
  rewardVosselToVossel,
  type GridOngoing,
  type GridStatus,
} from '@/domain/grids';
import type { MainStackParamList } from '@/navigation/main/params';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { refreshGridsAndCards } from '../completion/refreshGridsAndCards';
import { usePostGridClaimReward } from '../completion/usePostGridClaimReward';
import { usePostGridComplete } from '../completion/usePostGridComplete';
import { useConfirmGuideDialog } from './useConfirmGuideDialog';
import { useGetSpecialGridStatus } from './useGetSpecialGridStatus';
import type { SpecialGridFilterItem } from './useSpecialGridFilter';

export interface MemberGridProps {
  grid: SpecialGridFilterItem;
  /** Whether the edition's grids are being read anew. */
  isRefetching: boolean;
  /** Of the page. */
  logProps: EventProperties;
}

/** What the fan has of a grid. */
interface Progress extends Pick<GridStatus, 'ownedRewardVosselCount'> {
  /** With the card that each would take. */
  slots: GridOngoing<Vossel>['slotStatuses'];
  /** The card that the grid has just given. */
  reward?: Vossel;
}

interface PickedSlot {
  card: Vossel;
  /** Ids of the collections that fit. */
  collection: string;
}

export function useMemberGridViewModel({ grid, isRefetching, logProps }: MemberGridProps) {
  const { gridId, editionId, value: member } = grid;
  const navigation = useNavigation<NativeStackNavigationProp<MainStackParamList>>();
  const untilHere = useUntilHere();
  const [progress, setProgress] = useState<Progress>();
  const [pickedSlot, setPickedSlot] = useState<PickedSlot>();
  const { openConfirmGuideDialog } = useConfirmGuideDialog();
  const { openGridRewardDialog } = useGridRewardDialog();
  const { postGridComplete } = usePostGridComplete({ resultPage: 'BasicGridComplete' });
  const { postGridClaimReward } = usePostGridClaimReward();

  const log = (event: string, more?: EventProperties) =>
    logEvent(event, { ...logProps, member, ...more });

  const { fetchGridStatus, isGridStatusLoading } = useGetSpecialGridStatus({
    onSuccess: ({ ongoing, ownedRewardVosselCount }) =>
      setProgress({ slots: ongoingToGridStatus(ongoing).slotStatuses, ownedRewardVosselCount }),
  });
  const readProgress = useEffectEvent(() => {
    const asked = { gridId: Number(gridId), artistMemberId: Number(grid.key), editionId };
    fetchGridStatus(asked).catch((failure: unknown) =>
      AppLogger.error('A grid could not be read', failure),
    );
  });
  // The cards may have changed with whatever made the grids be read anew.
  useEffect(() => readProgress(), [isRefetching]);

  const openResult = async (gridStatusId: number | string) => {
    await untilHere();
    refreshGridsAndCards();
    navigation.replace('BasicGridComplete', { gridStatusId, editionId });
  };

  const showReward = async (reward: Vossel, gridStatusId: number | string) => {
    await untilHere();
    openGridRewardDialog({
      reward,
      onConfirm: () => {
        log(ANALYTICS_EVENT_KEY.CLICK_GRID_COMPLETE_CTA);
        void openResult(gridStatusId);
      },
    });
  };

  const [isClaiming, getReward] = useOneAtATime(async ({ slots, ...before }: Progress) => {
    try {
      const gridStatusId = await postGridComplete({
        gridId: Number(gridId),
        editionId,
        slots: slots.flatMap(({ no, preferredVossel: card }) =>
          card ? { no, tokenIdToUse: card.tokenId } : [],
        ),
      });
      const answer = await postGridClaimReward(gridStatusId);
      const queryKeys = QUERY_KEYS.vossel.vosselSummaries.all;
      void invalidateQueriesByIncludes({ queryKeys, refetchType: 'all' });
      log(ANALYTICS_EVENT_KEY.VIEW_GRID_COMPLETE);

      // The card has arrived before, and the result tells which one it is.
      if (!answer) return void openResult(gridStatusId);
      const reward = rewardVosselToVossel(answer.vossel);
      const ownedRewardVosselCount = before.ownedRewardVosselCount + 1;
      setProgress({ slots, ownedRewardVosselCount, reward });
      void showReward(reward, gridStatusId);
    } catch (failure) {
      AppLogger.error('Error in getReward', failure);
    }
  });
  useNoBackWhile(isClaiming);

  return {
    progress,
    isLoading: !progress || isGridStatusLoading,
    isComplete: progress?.slots.every(({ preferredVossel }) => preferredVossel?.tokenId) ?? false,
    isClaiming,
    pickedSlot,

    onClaimPress: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_GRID_CTA, { action: 'claim' });
      if (progress) openConfirmGuideDialog(() => void getReward(progress));
    },

    onSlotPress: (slotNumber: number, card: Vossel) => {
      log(ANALYTICS_EVENT_KEY.CLICK_GRID_VOSSEL, { member: card.member });
      const fitting = grid.slots.find(({ no }) => no === slotNumber)?.collections;
      setPickedSlot({ card, collection: fitting?.join(', ') ?? card.collectionId });
    },

    onCardConfirm: (card?: Vossel) => {
      log(ANALYTICS_EVENT_KEY.CLICK_GRID_VOSSEL_CTA);
      if (!card || !progress) return;
      const slots = progress.slots.map((slot) =>
        card.collectionNo.includes(String(slot.no)) ? { ...slot, preferredVossel: card } : slot,
      );
      setProgress({ ...progress, slots });
      setPickedSlot(undefined);
    },

    onPickerClose: () => setPickedSlot(undefined),
  };
}
