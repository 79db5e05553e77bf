import { getLanguageHeader } from '@/core/api';
import { getAlbum } from '@/domain/albums';

/** An album's tracks, asked for anew each time. */
export function useGetMelodexDetail() {
  return {
    getMelodexDetail: async (hid: string) =>
      (await getAlbum().albumControllerGetAlbum(hid, getLanguageHeader())).data,
  };
}
