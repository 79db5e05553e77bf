import type { TransactionResultParams } from '@/navigation/main/params/votes';

/** What the fan has done on the chain. */
export const TransactionType = {
  VOSSEL: 'Vossel',
  SOLVANE: 'Solvane',
} as const satisfies Record<string, TransactionResultParams['txType']>;

export const TransactionResult = {
  SUCCESS: 'Success',
  FAIL: 'Fail',
  /** It was sent and may still go through, so nobody may be told to try again. */
  UNKNOWN: 'Unknown',
} as const satisfies Record<string, TransactionResultParams['txResult']>;
