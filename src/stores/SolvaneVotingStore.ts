import { create, type StoreApi } from 'zustand';

interface SolvaneVotingState {
  /** The title of the vote that the user is voting in. */
  solvaneTitle: string;
  setSolvaneTitle(solvaneTitle: string): void;
  resetSolvaneTitle(): void;
}

/** No screen reads it yet. */
export const useSolvaneVotingStore = create<SolvaneVotingState>()((set) => ({
  solvaneTitle: '',
  setSolvaneTitle: (solvaneTitle) => set({ solvaneTitle }),
  resetSolvaneTitle: () => set({ solvaneTitle: '' }),
}));
export const SolvaneVotingStore: StoreApi<SolvaneVotingState> = useSolvaneVotingStore;
