import type { ValueOf } from '@/utils/constantRecord';

export const QrScanState = {
  /** Waits for a code. */
  QRSCAN_STATE_SCANNING: 0,
  /** A code is being examined. */
  QRSCAN_STATE_SCANNED: 1,
  /** The card can be claimed. */
  QRSCAN_STATE_SCAN_SUCCESS: 2,
  QRSCAN_STATE_INCORRECT_VOSSEL: 3,
  QRSCAN_STATE_ALREADY_VOSSEL: 4,
  QRSCAN_STATE_TOO_MANY_REQUEST: 5,
} as const;
export type QrScanState = ValueOf<typeof QrScanState>;
