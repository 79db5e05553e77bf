import type { DeviceLocale } from '@/platform/device/contract';
import simplifiedChinese from './web/chinese-simplified.woff2';
import traditionalChinese from './web/chinese-traditional.woff2';
import japanese from './web/japanese.woff2';

/** The characters of the app's own texts, for machines without a Japanese or Chinese font. */
export function spareFont({ languageCode, scriptCode }: DeviceLocale): string {
  if (languageCode !== 'zh') return japanese;
  return scriptCode === 'Hant' ? traditionalChinese : simplifiedChinese;
}
