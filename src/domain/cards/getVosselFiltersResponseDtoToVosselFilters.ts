/*
 * Puts an empty list where filters or sorts are null or absent, so readers can loop without
 * checking.
 */
import type { VosselFilters, VosselFiltersResponseDto } from './records';

export const getVosselFiltersResponseDtoToVosselFilters = ({
  filters,
  sorts,
}: VosselFiltersResponseDto): VosselFilters => ({ filters: filters ?? [], sorts: sorts ?? [] });
