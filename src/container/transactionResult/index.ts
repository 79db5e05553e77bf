export { TransactionOverlays } from './TransactionOverlays';
export { TransactionResult, TransactionType } from './transactionType';
export { useTransaction, type Outcome } from './useTransaction';
