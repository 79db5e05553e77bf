export { isPlanOf } from './isPlanOf';
export { purchaseDesk } from './purchaseDesk';
export { PurchaseFailure } from './PurchaseFailure';
export { tellOfGoods } from './tellOfGoods';
