import { device } from '@/platform/device';
import { spareFonts } from './spareFont';
import { systemEmoji, systemFonts } from './systemFonts';
import cardBold from './web/card-bold.woff2';
import dots from './web/dots.woff2';
import emoji from './web/emoji.woff2';
import textHangul from './web/text-hangul.woff2';
import textJamo from './web/text-jamo.woff2';
import textLatin from './web/text-latin.woff2';
import wideBold from './web/wide-bold.woff2';
import wideExtraBold from './web/wide-extrabold.woff2';

const CJK_RANGE = 'U+1100-11FF, U+2E80-D7FF, U+F900-FAFF, U+FF00-FFEF';
/** Without Korean, which our own files hold. */
const CHINESE_AND_KANA_RANGE = 'U+2E80-312F, U+3190-9FFF, U+F900-FAFF, U+FF00-FFEF';
const EMOJI_RANGE = 'U+2600-27BF, U+2B50, U+1F300-1FAFF';

/** Each file loads when the page first shows a character of its range. */
const textFiles = [
  { file: textLatin, range: 'U+0-2BFF' },
  { file: textJamo, range: 'U+3131-318E' },
  { file: textHangul, range: 'U+AC00-D7A3' },
];

interface Face {
  source: string;
  range?: string;
}

const local = (names: readonly string[]) => names.map((name) => `local("${name}")`).join(', ');
const downloaded = (file: string) => `url("${file}") format("woff2")`;
/** The file is for machines that have none of the fonts. */
const localOr = (file: string, names: readonly string[]) => `${local(names)}, ${downloaded(file)}`;

/**
 * Of faces that hold the same character the last one counts, and while that one loads, the one before
 * it is drawn. So the system's own fonts stand first: they show text at once, and for good where our
 * files lack the character.
 */
function family(name: string, weight: number, faces: Face[]): string {
  const system = systemFonts(device.locales()[0], weight >= 600 ? 'bold' : 'regular');
  return [
    { source: local(system.latin) },
    { source: local(system.cjk), range: CJK_RANGE },
    ...spareFonts(device.locales()[0]).map((file) => ({
      source: localOr(file, system.cjk),
      range: CHINESE_AND_KANA_RANGE,
    })),
    { source: localOr(emoji, systemEmoji), range: EMOJI_RANGE },
    ...faces,
  ]
    .map(
      ({ source, range = 'U+0-10FFFF' }) =>
        `@font-face { font-family: "${name}"; font-weight: ${weight}; font-display: swap; src: ${source}; unicode-range: ${range}; }`,
    )
    .join('\n');
}

/** One variable font serves all weights: a face draws it at its own weight. */
const text = (name: string, weight: number) =>
  family(
    name,
    weight,
    textFiles.map(({ file, range }) => ({ source: downloaded(file), range })),
  );

const display = (name: string, weight: number, file: string) =>
  family(name, weight, [{ source: downloaded(file), range: 'U+0-2BFF' }]);

const style = document.createElement('style');
style.textContent = [
  text('Pretendard-Regular', 400),
  text('Pretendard-Medium', 500),
  text('Pretendard-SemiBold', 600),
  text('Pretendard-Bold', 700),
  text('Pretendard-ExtraBold', 800),
  display('HalvarBreit-Bd', 700, wideBold),
  display('HalvarBreit-XBd', 800, wideExtraBold),
  display('Inter28pt-Bold', 700, cardBold),
  display('DotMatrixNormal', 400, dots),
].join('\n');
document.head.append(style);
