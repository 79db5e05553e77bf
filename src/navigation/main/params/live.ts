import type { DrawnPhoto } from '@/platform/photoPicker';
import type { Id, LogParams } from './common';

/** Handed on unchanged through the steps that make a moment. */
export interface LiveMomentArtist {
  liveSessionId: number;
  artistId: string;
  memberName: string;
  memberId: number;
}

interface MomentStep {
  artistInfo: LiveMomentArtist;
  logParams: LogParams;
}

export type LiveRoutes = {
  LiveSessionScreen: { liveSessionId: Id };
  LiveVideoScreen: { videoId: Id };
  LiveVosselGalleryScreen: { artistInfo: LiveMomentArtist; from: string };
  LiveVosselCropScreen: MomentStep & { screenshot: { name: string; uri: string } };
  LiveVosselDecoScreen: MomentStep & { imageUri: string };
  LiveVosselResultScreen: MomentStep & {
    imageData: DrawnPhoto;
    /** The moment is bought, but isn't in the phone's gallery. */
    isSaveFailed?: boolean;
  };
};
