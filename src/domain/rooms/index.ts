export * from './getRoomPost';
export * from './records';
export * from './RoomFeed';
export * from './RoomPost';
export * from './vocabulary';
