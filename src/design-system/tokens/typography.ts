import { colors } from './colors';
import { face, fonts, type FontFamily } from './fonts';
import { scaledByLanguage as scaled } from './languageScale';

const style = (fontFamily: FontFamily, fontSize: number, lineHeight: number) => ({
  ...face(fontFamily),
  fontSize: scaled(fontSize),
  lineHeight: scaled(lineHeight),
  color: colors.mono50,
});

/** The type scale of the older screens and components. */
export const typography = {
  headline_1: style(fonts.pretenExtraBold800, 20, 26),
  header_2: style(fonts.halvarExtraBold800, 24, 32),
  header_3: style(fonts.halvarBold700, 20, 28),
  header_4: style(fonts.halvarBold700, 16, 20),
  header_5: style(fonts.halvarBold700, 14, 16),
  header_8: style(fonts.halvarBold700, 60, 48),
  title_1: style(fonts.pretenSemiBold600, 24, 32),
  title_2: style(fonts.pretenSemiBold600, 20, 28),
  title_3: style(fonts.pretenSemiBold600, 16, 24),
  title_4: style(fonts.pretenSemiBold600, 14, 20),
  title_5: style(fonts.pretenBold700, 12, 16),
  title_6: style(fonts.pretenSemiBold600, 12, 16),
  /** The one style that keeps its size in every language. */
  title_7: {
    ...face(fonts.pretenSemiBold600),
    fontSize: 30,
    lineHeight: 36,
    color: colors.mono50,
  },
  subtitle_1: style(fonts.pretenMedium500, 16, 24),
  subtitle_2: style(fonts.pretenMedium500, 14, 20),
  subtitle_3: style(fonts.pretenMedium500, 12, 16),
  subtitle_5: style(fonts.pretenMedium500, 10, 16),
  paragraph_1: style(fonts.pretenRegular400, 16, 20),
  paragraph_2: style(fonts.pretenRegular400, 14, 20),
  paragraph_3: style(fonts.pretenRegular400, 12, 16),
  paragraph_4: style(fonts.pretenRegular400, 10, 14),
  paragraph_5: style(fonts.pretenMedium500, 12, 16),
  caption_1: style(fonts.pretenMedium500, 10, 12),
  caption_2: style(fonts.pretenMedium500, 8, 12),
  overline: style(fonts.pretenSemiBold600, 6, 8),
};
