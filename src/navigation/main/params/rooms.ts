import type { AttendanceMissionParams, Id, MediaEntry } from './common';

export type RoomRoutes = {
  LiveSlotConnectScreen: undefined;
  RoomArtistScreen: { channelId: Id };
  RoomPostDetailScreen: AttendanceMissionParams & { postId: Id };
  RoomPostMediaDetailScreen: {
    mediaList: MediaEntry[];
    initialPage: number;
    /** For events. */
    logParams?: { member?: string; room_feed_id?: number; is_subscribed?: boolean };
  };
};
