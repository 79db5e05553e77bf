import type { FeedFrom, FilterType, MimoraType, Post } from '@/domain/photoFeed';
import type { DrawnPhoto } from '@/platform/photoPicker';
import type { AttendanceMissionParams, Id } from './common';

/** Either posts that the opener holds, or, from a link, the id to read one by. */
export interface MimoraFeedScreenParams {
  /** One post to page around, or the whole list to show. */
  post?: Post | Post[];
  feedFrom?: FeedFrom;
  /** Where to start in a given list. */
  initialIndex?: number;
  /** Runs after the screen has gone back because its last post was removed. */
  onDeleteSuccess?: () => void;
  /** By default the newest come first. */
  filter?: FilterType;
  artistMemberIds?: number[];
  filterTagIds?: number[];
  id?: Id;
  from?: string;
  type?: MimoraType;
  archiveNo?: Id;
}

type PostingMissionParams = Omit<AttendanceMissionParams, 'isShowCoachMarks'>;

export type PhotoFeedRoutes = {
  MimoraPostingScreen: PostingMissionParams | undefined;
  MimoraPostingMetadataScreen: PostingMissionParams & {
    imgData: DrawnPhoto;
  };
  MimoraFeedScreen: MimoraFeedScreenParams;
  MimoraMyScreen: undefined;
};
