/*
 * Holds the state of the page on which the fan fills two pairs, and turns presses into changes of
 * it. A chosen cell goes through slotFor and placeCard, which give either new pairs to keep or a
 * reason to refuse, told in a toast. The main button hands the pairs to combine, directly or by
 * way of a dialog that the fan can switch off. The cards on offer depend on the grid's season, so
 * the grid has to be read first.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import {
  ASYNC_STORAGE_BOOLEAN,
  ASYNC_STORAGE_KEY,
  useGetAsyncStorageDataWithSuspense,
  useSetAsyncStorageData,
} from '@/core/storage';
import { artistQuery, useCurrentArtistId, useReadTogether, useRefreshControl } from '@/data';
import { useGetVosselFilters, useGetVosselOwnedByMe, vosselFiltersQuery } from '@/data/cards';
import { useCollectFilter } from '@/container/collection';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import type { VosselCollection } from '@/domain/cards';
import { DOUBLE_PRESS_MS } from '@/navigation/doublePress';
import { vibrate } from '@/platform/haptics';
import { ToastStatus, useToastStore } from '@/stores';
import { wait } from '@/utils/wait';
import { useClaimLeftReward } from '../completion/useClaimLeftReward';
import {
  memberOf,
  NO_PAIRS,
  placeCard,
  placedCards,
  removeCard,
  slotFor,
  type PlacedCard,
} from './pairs';
import { useCombineCards } from './useCombineCards';
import { unitGridQuery, useGetUnitGrids } from './useGetUnitGrids';

/** Whatever a grid's own class says. */
const COMBINED_CLASS = 'Special';

/**
 * The keys are placeCard's refusals. Should it gain another, the call of refuse below won't
 * compile until a message is added here.
 */
const REFUSALS = {
  duplicate: 'UNIT_GRID_TOAST_DUPLICATE_VOSSEL',
  cannotCombine: 'UNIT_GRID_TOAST_CANNOT_COMBINE',
} as const;

const DIALOG_SEEN = ASYNC_STORAGE_KEY.IsUnitGridCombineDialogDoNotShow;

export function useUnitGridViewModel(editionId: number | string) {
  const { t } = useTranslation();
  const artistId = useCurrentArtistId();
  // Grid and filters don't need each other, so they are read together and the two hooks below
  // needn't wait in turn. The cards can't join them, as they need the season.
  useReadTogether(
    artistQuery(unitGridQuery({ editionId }), artistId),
    artistQuery(vosselFiltersQuery, artistId),
  );
  const { grid } = useGetUnitGrids({ editionId });
  const { filters, refetchFilters } = useGetVosselFilters();
  const { data: dialogSeen } = useGetAsyncStorageDataWithSuspense(DIALOG_SEEN);
  const { mutate: storeDialogSeen } = useSetAsyncStorageData(DIALOG_SEEN);
  const { season } = grid.edition;

  const filter = useCollectFilter({ from: 'unit_grid' });
  const cards = useGetVosselOwnedByMe({
    artist: artistId,
    class: COMBINED_CLASS,
    gridable: true,
    season: season.title,
    ...filter.appliedCollectFilterToQueryParamsForUnitGrid(filter.appliedCollectFilters),
  });
  const { isRefreshing, handleRefresh } = useRefreshControl({
    refetchFunctions: [cards.refetch, refetchFilters],
  });

  const [pairs, setPairs] = useState(NO_PAIRS);
  const [isDialogVisible, setIsDialogVisible] = useState(false);
  const { isCombining, combine } = useCombineCards(grid);
  useClaimLeftReward();
  const ifStillHere = useIfStillHere();
  /** The second half of a double press comes before the card's flight covers the others. */
  const chosenAt = useRef(0);

  const logProps = { season: season.title, edition: editionId, type: 'unit' };
  const logView = useEffectEvent(() => {
    const isEmpty = cards.data?.length === 0;
    logEvent(ANALYTICS_EVENT_KEY.VIEW_GRID_DETAIL, { ...logProps, isEmpty });
  });
  // Stays true through a refetch that keeps its data, so the view isn't logged again. An effect on
  // the data itself would log each new list.
  const hasCards = cards.data !== undefined;
  useEffect(() => {
    if (hasCards) logView();
  }, [hasCards]);

  const refuse = async (reason: keyof typeof REFUSALS) => {
    // The fan may leave during these 250 ms, hence ifStillHere around the buzz and the toast.
    await wait(250);
    ifStillHere(() => {
      vibrate('notificationError');
      const message = t(REFUSALS[reason]);
      useToastStore.getState().showToast({ type: ToastStatus.INFO, message });
    });
  };

  return {
    grid,
    filter,
    filters,
    cards,
    isRefreshing,
    handleRefresh,
    pairs,
    selectedMember: pairs.map(memberOf),
    selectedTokenIds: placedCards(pairs).map(({ tokenId }) => String(tokenId)),
    isDialogVisible,
    isCombining,

    onSelectVossel: (cell: VosselCollection) => {
      const { member, collectionNo, frontImage, vossels } = cell;
      vibrate('impactLight');
      logEvent(ANALYTICS_EVENT_KEY.CLICK_GRID_VOSSEL, { ...logProps, member });
      const slot = slotFor(grid.slots, cell);
      // A card whose number fits no slot, such as 305 in a grid of 201 and 202, is passed over
      // without a toast.
      if (slot < 0) return;
      // The first copy stands for the whole cell, so choosing a placed cell again meets the same
      // token and is a duplicate.
      const tokenId = vossels[0]!.vosselId;
      const card = { tokenId, member, name: `${member} ${collectionNo}`, frontImage };
      const placed = placeCard(pairs, card, slot);
      // The second half of a double press would be refused as a duplicate. Refusals within
      // DOUBLE_PRESS_MS of an accepted card are therefore dropped; later ones get their toast.
      if (typeof placed !== 'string') {
        chosenAt.current = performance.now();
        setPairs(placed);
      } else if (performance.now() - chosenAt.current > DOUBLE_PRESS_MS) void refuse(placed);
    },

    removeVosselFromSlot: (card: PlacedCard) => {
      vibrate('impactLight');
      setPairs(removeCard(pairs, card));
    },

    onCTAClick: () => {
      const member = pairs.map(memberOf).join(', ');
      logEvent(ANALYTICS_EVENT_KEY.CLICK_GRID_CTA, { ...logProps, member, action: 'claim' });
      if (dialogSeen === ASYNC_STORAGE_BOOLEAN.TRUE) void combine(pairs);
      else setIsDialogVisible(true);
    },
    onDialogCancel: () => setIsDialogVisible(false),
    // The wish to skip the dialog is stored on confirming alone. Cancelling stores nothing and
    // leaves the pairs in place.
    onDialogConfirm: (isNeverShownAgain: boolean) => {
      if (isNeverShownAgain) storeDialogSeen(ASYNC_STORAGE_BOOLEAN.TRUE);
      setIsDialogVisible(false);
      void combine(pairs);
    },
  };
}

export type UnitGridViewModel = ReturnType<typeof useUnitGridViewModel>;
