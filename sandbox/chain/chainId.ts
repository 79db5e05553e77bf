/** The test network, which development builds use. */
export const CHAIN_ID = 11_124;
