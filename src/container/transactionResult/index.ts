export { TransactionResult, TransactionType } from './transactionType';

/** Loads the page before there is a result: a browser may have lost its network by then. */
export const loadTransactionResultScreen = () => import('./TransactionResultScreen');
