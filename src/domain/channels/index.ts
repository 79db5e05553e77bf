export * from './Channel';
export * from './channelApi';
export * from './slotState';
