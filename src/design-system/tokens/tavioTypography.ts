import type { ValueOf } from '@/utils/constantRecord';
import { face, fonts, type FontFamily } from './fonts';
import { scaledByLanguage as scaled } from './languageScale';
import { tavioColors } from './tavioColors';

const style = (
  fontFamily: FontFamily,
  fontSize: number,
  lineHeight: number,
  letterSpacing: number,
) => ({
  ...face(fontFamily),
  fontSize: scaled(fontSize),
  lineHeight: scaled(lineHeight),
  letterSpacing: scaled(letterSpacing),
  color: tavioColors.Mono0,
});

/** The type scale: role, weight (B, SB, M, R, EB, N) and size. */
export const tavioTypography = {
  LargetitleSB30: style(fonts.pretenSemiBold600, 30, 40, -0.6),
  LargetitleSB24: style(fonts.pretenSemiBold600, 24, 32, -0.36),
  LargetitleB24: style(fonts.pretenBold700, 24, 32, -0.36),
  TitleB20: style(fonts.pretenBold700, 20, 28, -0.3),
  TitleSB20: style(fonts.pretenSemiBold600, 20, 28, -0.3),
  TitleM20: style(fonts.pretenMedium500, 20, 28, -0.3),
  TitleB18: style(fonts.pretenBold700, 18, 28, -0.27),
  TitleSB18: style(fonts.pretenSemiBold600, 18, 28, -0.27),
  TitleM18: style(fonts.pretenMedium500, 18, 28, -0.27),
  SubtitleB16: style(fonts.pretenBold700, 16, 24, -0.24),
  SubtitleSB16: style(fonts.pretenSemiBold600, 16, 24, -0.24),
  SubtitleB14: style(fonts.pretenBold700, 14, 24, -0.21),
  SubtitleSB14: style(fonts.pretenSemiBold600, 14, 24, -0.21),
  SubtitleB12: style(fonts.pretenBold700, 12, 20, -0.18),
  BodyM16: style(fonts.pretenMedium500, 16, 24, -0.24),
  BodyR16: style(fonts.pretenRegular400, 16, 24, -0.24),
  BodyM14: style(fonts.pretenMedium500, 14, 24, -0.21),
  BodyR14: style(fonts.pretenRegular400, 14, 24, -0.21),
  CaptionR13: style(fonts.pretenRegular400, 13, 20, -0.18),
  CaptionSB12: style(fonts.pretenSemiBold600, 12, 20, -0.18),
  CaptionM12: style(fonts.pretenMedium500, 12, 20, -0.18),
  CaptionR12: style(fonts.pretenRegular400, 12, 20, -0.18),
  CaptionM10: style(fonts.pretenMedium500, 10, 16, -0.1),
  CaptionR10: style(fonts.pretenRegular400, 10, 16, -0.1),
  CaptionM8: style(fonts.pretenMedium500, 8, 12, -0.08),
  DisplayB36: style(fonts.halvarBold700, 36, 44, -0.54),
  DisplayEB24: style(fonts.halvarExtraBold800, 24, 32, -0.36),
  DisplayB20: style(fonts.halvarBold700, 20, 28, -0.3),
  DisplayB16: style(fonts.halvarBold700, 16, 24, -0.24),
  DisplayB14: style(fonts.halvarBold700, 14, 20, -0.21),
  NumB60: style(fonts.halvarBold700, 60, 48, -0.24),
  VosselB15: style(fonts.Inter, 15, 16, 0.15),
  DotN16: style(fonts.DotMatrixNormal, 16, 16, -0.15),
};

export type TypeStyle = ValueOf<typeof tavioTypography>;
