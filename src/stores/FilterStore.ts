import { create, type StoreApi } from 'zustand';

interface FilterState {
  memberFilterData: unknown[];
  memberFilterSelected: string;
  detailFilterData: unknown[];
  detailFilterState: unknown[];
  detailFilterString: string;
  resetFilter(): void;
}

const noFilter = {
  memberFilterData: [],
  memberFilterSelected: '',
  detailFilterData: [],
  detailFilterState: [],
  detailFilterString: '',
};

/** The collection's filter selections. No screen reads them yet. */
export const useFilterStore = create<FilterState>()((set) => ({
  ...noFilter,
  resetFilter: () => set(noFilter),
}));
export const FilterStore: StoreApi<FilterState> = useFilterStore;
