import type { ValueOf } from '@/utils/constantRecord';

/** Where the two cards of a pair were chosen. */
export const LenticularFromType = { VOSSEL_DETAIL: 0, COLLECT_FAB: 1 } as const;
export type LenticularFromType = ValueOf<typeof LenticularFromType>;
