export { AuthStore, useAuthStore, UserAuthState } from '@/core/session';
export * from './ArtistStore';
export * from './FilterStore';
export {
  default as useInAppNotificationStore,
  type InAppNotification,
} from './inAppNotificationStore';
export * from './MimoraScreenUpdateStore';
export * from './NeedUpdateStore';
export * from './SharedUIStore';
export * from './SolvaneTransactionStore';
export * from './SolvaneVotingStore';
export * from './toastStore';
export * from './VosselStore';
export * from './VosselVisualEffectStore';
