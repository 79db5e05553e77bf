/** How long the app waits for somebody outside, in milliseconds, before the answer counts as lost. */
export const TIME_LIMIT = {
  /** They only look something up. */
  reading: 10_000,
  /** They change something, which may have to wait for the chain. */
  acting: 30_000,
  uploading: 60_000,
} as const;
