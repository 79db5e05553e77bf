export { TransactionOutcomeUnknownError } from './outcomeUnknown';
export { readCardOwner } from './readCardOwner';
export { useAGWClient } from './useAGWClient';
export { useGetVuno } from './useGetVuno';
