import type { ValueOf } from '@/utils/constantRecord';
import { formatDate } from '@/utils/time';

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

/** When the screenshot was taken, which its file's name tells. */
export function timestampOf(imageUri: string): string {
  const [, time] = /live_screenshot_(\d+)/.exec(imageUri) ?? [];
  return formatDate(new Date(time ? Number(time) : Date.now()), 'yyyy-MM-dd HH:mm:ss.SSS');
}
