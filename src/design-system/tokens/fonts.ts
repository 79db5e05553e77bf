import type { ValueOf } from '@/utils/constantRecord';
import '../fonts/registerFonts';

/** The registered font families by weight. */
export const fonts = {
  halvarBold700: 'HalvarBreit-Bd',
  halvarExtraBold800: 'HalvarBreit-XBd',
  pretenLight300: 'Pretendard-Light',
  pretenRegular400: 'Pretendard-Regular',
  pretenMedium500: 'Pretendard-Medium',
  pretenSemiBold600: 'Pretendard-SemiBold',
  pretenBold700: 'Pretendard-Bold',
  pretenExtraBold800: 'Pretendard-ExtraBold',
  Inter: 'Inter28pt-Bold',
  DotMatrixNormal: 'DotMatrixNormal',
} as const;

export type FontFamily = ValueOf<typeof fonts>;

const LIGHT: readonly FontFamily[] = [
  fonts.pretenLight300,
  fonts.pretenRegular400,
  fonts.pretenMedium500,
  fonts.DotMatrixNormal,
];

/**
 * A family for a text style. The weight is for the system's font, which draws what the family lacks, so
 * all of Japanese and Chinese. Left out, it stands thin beside bold letters; a bolder one would thicken
 * our own fonts on old phones.
 */
export const face = (fontFamily: FontFamily) =>
  ({ fontFamily, fontWeight: LIGHT.includes(fontFamily) ? '400' : '600' }) as const;
