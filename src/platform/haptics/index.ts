export * from './patterns';
export { vibrate, type HapticKind } from './vibrate';
