export { useFirstPurchasePromotionBanner } from './useFirstPurchasePromotionBanner';
