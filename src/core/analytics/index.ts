export * from './Analytics';
export * from './appsFlyer';
export { analytics } from './cloudAnalytics';
export { ChannelManager } from './ChannelManager';
export { MixpanelManager } from './MixpanelManager';
export { NotiflyManager } from './NotiflyManager';
export type { ServiceUser } from './serviceUser';
