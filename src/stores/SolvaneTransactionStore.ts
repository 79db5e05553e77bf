import { create, type StoreApi } from 'zustand';
import type { ValueOf } from '@/utils/constantRecord';

export const SolvaneTransactionResultState = {
  SOLVANE_TRANSACTION_STATE_COMPLETE: 0,
  SOLVANE_TRANSACTION_STATE_TIMEOUT: 1,
  SOLVANE_TRANSACTION_STATE_FAIL_UNKNOWN: 2,
  SOLVANE_TRANSACTION_STATE_FAIL_CONTRACT: 3,
  SOLVANE_TRANSACTION_STATE_SENDING: 4,
  SOLVANE_TRANSACTION_STATE_CANCELED: 5,
  SOLVANE_TRANSACTION_STATE_NONE: 6,
} as const;
export type SolvaneTransactionResultState = ValueOf<typeof SolvaneTransactionResultState>;

const { SOLVANE_TRANSACTION_STATE_NONE } = SolvaneTransactionResultState;

interface SolvaneTransactionState {
  /** No screen reads it yet: the outcome of a vote shows on the page of its transaction. */
  resultState: SolvaneTransactionResultState;
  /** Raised when the vote flow ends; the vote tab lowers it and reads its list again. */
  refreshSolvaneHome: boolean;
  setResultState(resultState: SolvaneTransactionResultState): void;
  resetResultState(): void;
  setRefreshSolvaneHome(refreshSolvaneHome: boolean): void;
}

export const useSolvaneTransactionStore = create<SolvaneTransactionState>()((set) => ({
  resultState: SOLVANE_TRANSACTION_STATE_NONE,
  refreshSolvaneHome: false,
  setResultState: (resultState) => set({ resultState }),
  resetResultState: () => set({ resultState: SOLVANE_TRANSACTION_STATE_NONE }),
  setRefreshSolvaneHome: (refreshSolvaneHome) => set({ refreshSolvaneHome }),
}));
export const SolvaneTransactionStore: StoreApi<SolvaneTransactionState> =
  useSolvaneTransactionStore;
