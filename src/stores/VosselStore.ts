import { create, type StoreApi } from 'zustand';
import type { VosselEntity } from '@/domain/cards';

interface VosselState {
  ownedByMeData: VosselEntity[];
  setOwnedByMeData(ownedByMeData: VosselEntity[]): void;
  resetVossel(): void;
}

/** The fan's cards. No screen reads them here: the lists come from the query cache. */
export const useVosselStore = create<VosselState>()((set) => ({
  ownedByMeData: [],
  setOwnedByMeData: (ownedByMeData) => set({ ownedByMeData }),
  resetVossel: () => set({ ownedByMeData: [] }),
}));
export const VosselStore: StoreApi<VosselState> = useVosselStore;
