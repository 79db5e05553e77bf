import { useState } from 'react';
import { GridControllerGetEditionSpecialGridsSortBy } from '@/constants/serverEnumerations';
import type { SpecialGridSpec } from '@/domain/grids';
import { useGetSpecialGrids } from './useGetSpecialGrids';

/** What the chip of a member stands for. */
export interface SpecialGridFilterItem extends Pick<
  SpecialGridSpec,
  'slots' | 'completedSlotCount' | 'requiredSlotCount' | 'reward'
> {
  /** The place in the list. */
  id: number;
  /** The member's id. */
  key: string;
  /** The member's name. */
  value: string;
  image: string;
  gridId: string;
  editionId: number;
}

const toItem = (grid: SpecialGridSpec, id: number): SpecialGridFilterItem => ({
  id,
  key: grid.artistMemberId,
  value: grid.artistMemberName ?? '',
  image: grid.artistMemberImage ?? '',
  slots: grid.slots,
  gridId: grid.id,
  editionId: grid.edition.id,
  completedSlotCount: grid.completedSlotCount,
  requiredSlotCount: grid.requiredSlotCount,
  reward: grid.reward,
});

/** The members of an edition, and whose grid is shown: at first that of `initialMember`, an id or a name. */
export function useSpecialGridFilter(editionId: number | string, initialMember?: number | string) {
  const { COMPLETED_SLOT_COUNT } = GridControllerGetEditionSpecialGridsSortBy;
  const { grids, isLoading, isRefetching } = useGetSpecialGrids({
    editionId,
    sortBy: COMPLETED_SLOT_COUNT,
  });
  const filterData = grids.map(toItem);
  const first =
    filterData.find(({ key, value }) =>
      typeof initialMember === 'number' ? key === String(initialMember) : value === initialMember,
    ) ?? filterData[0];
  // The list is sorted by progress: a member's place changes with the cards that the user gets.
  const [gridId, setGridId] = useState(first?.gridId);
  const selected = filterData.find((item) => item.gridId === gridId) ?? first;

  return {
    filterData,
    filterSelected: selected?.id,
    setFilterSelected: (id: number) => setGridId(filterData[id]?.gridId),
    isMemberFilterLoading: isLoading,
    isMemberFilterRefetching: isRefetching,
  };
}
