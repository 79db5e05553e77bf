export * from './refreshRooms';
export * from './roomQueries';
export * from './useGetRoomPosts';
