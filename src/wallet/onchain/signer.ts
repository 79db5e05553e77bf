import type { CustomSource, LocalAccount } from 'viem';

/**
 * An account whose signatures come from elsewhere. The library has a function for this too, but it
 * brings along the word lists of recovery phrases, which no wallet here needs.
 */
export const signerOf = (signing: CustomSource): LocalAccount<'custom'> => ({
  ...signing,
  publicKey: '0x',
  source: 'custom',
  type: 'local',
});
