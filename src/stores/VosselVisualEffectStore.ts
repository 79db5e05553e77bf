import { create, type StoreApi } from 'zustand';
import type { Vossel } from '@/domain/cards';

type OriginalVossel = Vossel & { isVosselDuplicated?: boolean };

interface VosselVisualEffectState {
  /** The base card of the lenticular pairing that the user started last. */
  originalVossel: OriginalVossel | undefined;
  setOriginalVossel(originalVossel: OriginalVossel | undefined): void;
}

export const useVosselVisualEffectStore = create<VosselVisualEffectState>()((set) => ({
  originalVossel: undefined,
  setOriginalVossel: (originalVossel) => set({ originalVossel }),
}));
export const VosselVisualEffectStore: StoreApi<VosselVisualEffectState> =
  useVosselVisualEffectStore;
