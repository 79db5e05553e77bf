import { create, type StoreApi } from 'zustand';

/** Flags that one screen raises for another, which lowers them and reads its data again. */
interface NeedUpdateState {
  needUpdateNewsFeedListScreen: boolean;
  needUpdateMelodexList: boolean;
  setNeedUpdateNewsFeedListScreen(needUpdate: boolean): void;
  setNeedUpdateMelodexList(needUpdate: boolean): void;
}

export const useNeedUpdateStore = create<NeedUpdateState>()((set) => ({
  needUpdateNewsFeedListScreen: false,
  needUpdateMelodexList: false,
  setNeedUpdateNewsFeedListScreen: (needUpdate) =>
    set({ needUpdateNewsFeedListScreen: needUpdate }),
  setNeedUpdateMelodexList: (needUpdate) => set({ needUpdateMelodexList: needUpdate }),
}));
export const NeedUpdateStore: StoreApi<NeedUpdateState> = useNeedUpdateStore;
