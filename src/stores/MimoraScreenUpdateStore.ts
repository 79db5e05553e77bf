import { create, type StoreApi } from 'zustand';

/** Tells the photo-feed screens that a post was added, removed or liked since they read theirs. */
interface MimoraScreenUpdateState {
  isEdited: boolean;
  isMyEdited: boolean;
  /** Sets both flags. */
  setIsEdited(isEdited: boolean): void;
  resetMainScreen(): void;
  resetMyScreen(): void;
}

export const useMimoraScreenUpdateStore = create<MimoraScreenUpdateState>()((set) => ({
  isEdited: false,
  isMyEdited: false,
  setIsEdited: (isEdited) => set({ isEdited, isMyEdited: isEdited }),
  resetMainScreen: () => set({ isEdited: false, isMyEdited: false }),
  resetMyScreen: () => set({ isMyEdited: false }),
}));
export const MimoraScreenUpdateStore: StoreApi<MimoraScreenUpdateState> =
  useMimoraScreenUpdateStore;
