import type { Hex } from './accounts';

/** Wei for each unit of gas. */
export const BASE_FEE = 25_000_000;

/** What the server tells the app to put into every transaction that the paymaster pays for. */
export const gasStation = {
  standard: 2 * BASE_FEE,
  /** The paymaster's general flow, without an input of its own. */
  paymasterInput:
    '0x8c5a344500000000000000000000000000000000000000000000000000000000000000200000000000000000000000000000000000000000000000000000000000000000' as Hex,
};
