export { fcm } from './fcm';
export * from './permissions';
export * from './pushAudience';
