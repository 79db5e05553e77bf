import { create, type StoreApi } from 'zustand';
import { TavioArtistCategory } from '@/constants/enumerations';
import { provideSelectedArtist } from '@/core/analytics';
import { AppLogger } from '@/core/logger';
// Not from the folder's index: what it offers besides may itself need the stores.
import { getCachedArtistList } from '@/data/artist/getCachedArtistList';
import type { Artist } from '@/domain/artist';

interface ArtistFlag {
  category: TavioArtistCategory;
  wasReleased: boolean;
}

interface ArtistState {
  /** The selected artist's id, which is also the name; empty until one is selected. */
  selectedArtistName: string;
  /** The selected artist's record, as far as the list was cached when the artist was selected. */
  currentArtistInfo: Artist | undefined;
  getCurrentArtist(): string;
  setSelectedArtistName(artistId: string): void;
  /** Of the selected artist by default. An unknown artist counts as released, of category A. */
  getArtistFlag(artistId?: string | null): ArtistFlag;
}

/** A page that has failed empties the cache when the user leaves it, and the app still needs its artist. */
let lastList: Artist[] = [];

function findArtist(artistId: string): Artist | undefined {
  lastList = getCachedArtistList() ?? lastList;
  return lastList.find(({ id }) => id === artistId);
}

export const useArtistStore = create<ArtistState>()((set, get) => ({
  selectedArtistName: '',
  currentArtistInfo: undefined,
  getCurrentArtist: () => get().selectedArtistName,
  setSelectedArtistName: (artistId) => {
    AppLogger.debug(`ArtistStore: setSelectedArtistName --- : modified to ${artistId}`);
    const artist = findArtist(artistId);
    set({ selectedArtistName: artistId });
    set({ currentArtistInfo: artist });
  },
  getArtistFlag: (artistId) => {
    const artist = findArtist(artistId ?? get().selectedArtistName);
    return {
      category: artist?.category ?? TavioArtistCategory.A,
      wasReleased: artist?.wasReleased ?? true,
    };
  },
}));
export const ArtistStore: StoreApi<ArtistState> = useArtistStore;

/** The selected artist's category, on which many texts and pictures depend. */
export const useArtistCategory = (): TavioArtistCategory =>
  useArtistStore(({ currentArtistInfo }) => currentArtistInfo?.category ?? TavioArtistCategory.A);

provideSelectedArtist(() => ArtistStore.getState().currentArtistInfo?.id);
