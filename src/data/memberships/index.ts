export { FIRST_PURCHASE, mySubscriptionQuery } from './queries';
export * from './useArtistSubscriptionHistoryStatus';
export * from './useGetSubscription';
export * from './useGetSubscriptionFirstPurchasePromotionStatus';
export * from './useGetSubscriptionProduct';
export * from './useGetSubscriptionProducts';
export * from './usePostAccountGuard';
export * from './useStoreSubscriptions';
export * from './useSubscriptionList';
