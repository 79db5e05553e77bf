export { useShowFirstPurchasePromotionDialog } from './dialog/useShowFirstPurchasePromotionDialog';
export { FirstSubscriptionPromotionBanner } from './invitation/FirstSubscriptionPromotionBanner';
export { FirstSubscriptionPromotionBottomSheet } from './invitation/FirstSubscriptionPromotionBottomSheet';
export { useFirstPurchasePromotionBanner } from './useFirstPurchasePromotionBanner';
