import type { DeviceLocale } from '@/platform/device/contract';

type Weight = 'regular' | 'bold';

/** By full or PostScript name, as `local()` wants them: Android and Linux, Apple, Windows. */
const latin: Record<Weight, string[]> = {
  regular: ['Roboto', 'Helvetica Neue', 'Segoe UI', 'Arial', 'Liberation Sans'],
  bold: [
    'Roboto Bold',
    'Helvetica Neue Bold',
    'Segoe UI Bold',
    'Arial Bold',
    'Liberation Sans Bold',
  ],
};

const korean: Record<Weight, string[]> = {
  regular: ['NotoSansCJKkr-Regular', 'AppleSDGothicNeo-Regular', 'Malgun Gothic'],
  bold: ['NotoSansCJKkr-Bold', 'AppleSDGothicNeo-Bold', 'Malgun Gothic Bold'],
};

const japanese: Record<Weight, string[]> = {
  regular: ['NotoSansCJKjp-Regular', 'HiraginoSans-W3', 'Yu Gothic Regular'],
  bold: ['NotoSansCJKjp-Bold', 'HiraginoSans-W6', 'Yu Gothic Bold'],
};

const simplifiedChinese: Record<Weight, string[]> = {
  regular: ['NotoSansCJKsc-Regular', 'PingFangSC-Regular', 'Microsoft YaHei'],
  bold: ['NotoSansCJKsc-Bold', 'PingFangSC-Semibold', 'Microsoft YaHei Bold'],
};

const traditionalChinese: Record<Weight, string[]> = {
  regular: ['NotoSansCJKtc-Regular', 'PingFangTC-Regular', 'Microsoft JhengHei'],
  bold: ['NotoSansCJKtc-Bold', 'PingFangTC-Semibold', 'Microsoft JhengHei Bold'],
};

export const systemEmoji = [
  'NotoColorEmoji',
  'Noto Color Emoji',
  'AppleColorEmoji',
  'Segoe UI Emoji',
];

/** The same Chinese character is drawn differently in each language, so the reader's one decides. */
function cjk(locale: DeviceLocale) {
  if (locale.languageCode === 'ja') return japanese;
  if (locale.languageCode !== 'zh') return korean;
  return locale.scriptCode === 'Hant' ? traditionalChinese : simplifiedChinese;
}

export const systemFonts = (locale: DeviceLocale, weight: Weight) => ({
  latin: latin[weight],
  cjk: cjk(locale)[weight],
});
