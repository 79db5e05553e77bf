export { TransactionOutcomeUnknownError } from './outcomeUnknown';
export { useAGWClient } from './useAGWClient';
export { useGetVuno } from './useGetVuno';
