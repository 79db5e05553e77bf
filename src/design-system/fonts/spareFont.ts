import type { DeviceLocale } from '@/platform/device/contract';
import simplifiedChinese from './web/chinese-simplified.woff2';
import traditionalChinese from './web/chinese-traditional.woff2';
import japanese from './web/japanese.woff2';

/**
 * The characters of the app's own texts, for machines without a Japanese or Chinese font. Fans write in all
 * of these languages, so the other files stand in front of the one for the device's own, which counts first.
 */
export function spareFonts({ languageCode, scriptCode }: DeviceLocale): string[] {
  if (languageCode !== 'zh') return [traditionalChinese, simplifiedChinese, japanese];
  return scriptCode === 'Hant'
    ? [japanese, simplifiedChinese, traditionalChinese]
    : [japanese, traditionalChinese, simplifiedChinese];
}
