import type { ValueOf } from '@/utils/constantRecord';

/** When a fan is asked how the broadcast was: at its end, or as they leave it. */
export const LiveSessionQualityCheckKind = { END: 'end', CHURN: 'churn' } as const;
export type LiveSessionQualityCheckKind = ValueOf<typeof LiveSessionQualityCheckKind>;

export const LiveSessionQualityCheckType = {
  SATISFIED: 'satisfied',
  UNSATISFIED: 'unsatisfied',
} as const;
export type LiveSessionQualityCheckType = ValueOf<typeof LiveSessionQualityCheckType>;
