import type { DownloadStep } from '@/constants/enumerations';
import type { AlbumTrackRes, MelodexInfo } from '@/domain/albums';

export type RegistrationRoutes = {
  /** `from` is the tab of the collection that was showing. */
  MintGuide: { from: string };
  MintMain: { from: string };
  MelodexDetailScreen: { melodex: MelodexInfo; trackList: AlbumTrackRes[] };
  MelodexDownloadScreen: {
    melodex: MelodexInfo;
    /** The step to start with. */
    type: DownloadStep;
    /** Read from the album's QR code. */
    serial?: string;
  };
  MelodexTrackScreen: undefined;
};
