import type { AttendanceMissionParams, Id, LogParams, MediaEntry } from './common';

export type RoomRoutes = {
  LiveSlotConnectScreen: undefined;
  RoomArtistScreen: { channelId: Id };
  RoomPostDetailScreen: AttendanceMissionParams & { postId: Id };
  RoomPostMediaDetailScreen: {
    mediaList: MediaEntry[];
    initialPage: number;
    logParams?: LogParams;
  };
};
