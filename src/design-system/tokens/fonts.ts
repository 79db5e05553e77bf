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
