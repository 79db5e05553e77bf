/*
 * Checks which reason wins when several bind a card: a pin comes before a pair, and a pair before
 * `nonTransferableReason`. A pair id of 0 counts as no pair.
 */
import { expect, test } from 'vitest';
import { checkVosselTransferable, SNACKBAR_MESSAGES } from './checkVosselTransferable';

test.each([
  [{}, undefined],
  [{ lenticularPairTokenId: 0 }, undefined],
  [{ nonTransferableReason: 'used-for-grid' as const }, 'VOSSEL_SEND_FAILED_USED_FOR_GRID'],
  [
    { nonTransferableReason: 'welcome-vossel' as const, lenticularPairTokenId: 7 },
    'COLLECT_SEND_FAILED_LENTICULAR',
  ],
  [
    { nonTransferableReason: 'mint-pending' as const, lenticularPairTokenId: 7, isPined: true },
    'COLLECT_SEND_FAILED_BOOKMARK',
  ],
])('of what binds a card, the fan is told first what they can undo: %o', (card, message) => {
  // Each case is spread over an unpinned card; without a refusal, `&&` passes on undefined.
  const refusal = checkVosselTransferable({ isPined: false, ...card });
  expect(refusal && SNACKBAR_MESSAGES[refusal]).toBe(message);
});
