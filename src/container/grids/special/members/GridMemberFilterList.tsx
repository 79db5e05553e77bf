/*
 * Turns the filter's entries into buttons and tells the row which of them to centre. The choice is
 * known by id but the row takes a position, so findIndex translates, and gives -1 when nothing is
 * chosen or the id is not there. Each button gets its progress as text, 3 of 9 slots reading "3 /
 * 9", and log properties with its own member added.
 */
import type { EventProperties } from '@/core/analytics';
import { RowAroundOne } from '@/design-system/components/lists';
import type { SpecialGridFilterItem } from '../useSpecialGridFilter';
import { GridMemberFilter } from './GridMemberFilter';

interface GridMemberFilterListProps {
  filterData: SpecialGridFilterItem[];
  filterSelected?: number;
  setFilterSelected: (id: number) => void;
  logProps: EventProperties;
}

/** The members of an edition, with the chosen one in the middle. */
export const GridMemberFilterList = ({
  filterData,
  filterSelected,
  setFilterSelected,
  logProps,
}: GridMemberFilterListProps) => (
  <RowAroundOne chosen={filterData.findIndex(({ id }) => id === filterSelected)}>
    {filterData.map(({ id, image, value, completedSlotCount, requiredSlotCount }) => (
      <GridMemberFilter
        key={id}
        id={id}
        image={image}
        label={value}
        selected={id === filterSelected}
        progress={`${completedSlotCount} / ${requiredSlotCount}`}
        logProps={{ ...logProps, member: value }}
        setFilterSelected={setFilterSelected}
      />
    ))}
  </RowAroundOne>
);
