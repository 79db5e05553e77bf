export { formatAmount } from './prices';
export { QuorinInfoBottomSheet } from './QuorinInfoBottomSheet';
export { SkuOptionList } from './SkuOptionList';
