import type { ValueOf } from '@/utils/constantRecord';

export const DecoType = { NICKNAME: 'nickname', TIMESTAMP: 'timestamp' } as const;
export type DecoType = ValueOf<typeof DecoType>;

/** The colours of the texts, in the order in which they follow one another. */
export const DECO_COLORS = [
  '#FF405D',
  '#FF961E',
  '#DEFD6A',
  '#25FF1E',
  '#1EFBFF',
  '#BB31FB',
  '#FBFBFB',
  '#08090A',
] as const;
export type DecoColor = (typeof DECO_COLORS)[number];

export const nextColor = (color: DecoColor): DecoColor =>
  DECO_COLORS[(DECO_COLORS.indexOf(color) + 1) % DECO_COLORS.length]!;
