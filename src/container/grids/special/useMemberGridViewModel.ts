/*
 * Keeps what the user has of one member's grid and turns presses on the page into reads, claims
 * and card changes. The server's answer becomes `progress`, which stays undefined until a first
 * read succeeds. From then on it also changes locally: a confirmed card is put into the slots, and
 * a reward raises the count. A later answer replaces it whole, so cards placed by hand and the
 * reward just given go with the old value.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENT_KEY, logEvent, type EventProperties } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
import type { Vossel } from '@/domain/cards';
import { ongoingToGridStatus, type GridOngoing, type GridStatus } from '@/domain/grids';
import { useConfirmGuideDialog } from './useConfirmGuideDialog';
import { useGetReward } from './useGetReward';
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
  const { editionId, value: member } = grid;
  // An id that is no number becomes NaN, which the status hook rejects as an invalid parameter
  // before the server is asked.
  const gridId = Number(grid.gridId);
  const [progress, setProgress] = useState<Progress>();
  const [pickedSlot, setPickedSlot] = useState<PickedSlot>();
  const { openConfirmGuideDialog } = useConfirmGuideDialog();

  const log = (event: string, more?: EventProperties) =>
    logEvent(event, { ...logProps, member, ...more });

  const { fetchGridStatus, isGridStatusLoading } = useGetSpecialGridStatus({
    onSuccess: ({ ongoing, ownedRewardVosselCount }) =>
      setProgress({ slots: ongoingToGridStatus(ongoing).slotStatuses, ownedRewardVosselCount }),
  });
  // Being an effect event, it sees the latest grid without being a dependency. The effect below
  // runs on mount and at each flip of `isRefetching`, so at the start of a refetch as well as at
  // its end.
  const readProgress = useEffectEvent(() => {
    const asked = { gridId, artistMemberId: Number(grid.key), editionId };
    fetchGridStatus(asked).catch((failure: unknown) =>
      AppLogger.error('A grid could not be read', failure),
    );
  });
  // The cards may have changed with whatever made the grids be read anew.
  useEffect(() => readProgress(), [isRefetching]);

  const { isClaiming, getReward } = useGetReward({
    log,
    onRewarded: (reward) =>
      setProgress((before) => {
        // Before a first read there is no count to add to, so the state stays undefined.
        if (!before) return before;
        const ownedRewardVosselCount = before.ownedRewardVosselCount + 1;
        return { ...before, ownedRewardVosselCount, reward };
      }),
  });

  // Slots without a card are left out: of slots 1 and 2 with a card in 2 alone, just the entry for
  // 2 is sent.
  const claim = ({ slots }: Progress) =>
    getReward({
      gridId,
      editionId,
      slots: slots.flatMap(({ no, preferredVossel: card }) =>
        card ? { no, tokenIdToUse: card.tokenId } : [],
      ),
    });

  return {
    progress,
    isLoading: !progress || isGridStatusLoading,
    isComplete: progress?.slots.every(({ preferredVossel }) => preferredVossel?.tokenId) ?? false,
    isClaiming,
    pickedSlot,

    onClaimPress: () => {
      log(ANALYTICS_EVENT_KEY.CLICK_GRID_CTA, { action: 'claim' });
      // The callback holds the progress of the render in which the button was pressed.
      if (progress) openConfirmGuideDialog(() => void claim(progress));
    },

    onSlotPress: (slotNumber: number, card: Vossel) => {
      log(ANALYTICS_EVENT_KEY.CLICK_GRID_VOSSEL, { member: card.member });
      // Collections 'a' and 'b' become 'a, b'. The card's own collection stands in when no slot
      // has the number.
      const fitting = grid.slots.find(({ no }) => no === slotNumber)?.collections;
      setPickedSlot({ card, collection: fitting?.join(', ') ?? card.collectionId });
    },

    onCardConfirm: (card?: Vossel) => {
      log(ANALYTICS_EVENT_KEY.CLICK_GRID_VOSSEL_CTA);
      if (!card || !progress) return;
      // Changed slots are copies, as the old progress is state and must not be altered in place.
      const slots = progress.slots.map((slot) =>
        card.collectionNo.includes(String(slot.no)) ? { ...slot, preferredVossel: card } : slot,
      );
      setProgress({ ...progress, slots });
      setPickedSlot(undefined);
    },

    onPickerClose: () => setPickedSlot(undefined),
  };
}
