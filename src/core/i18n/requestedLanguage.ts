import type { DeviceLocale } from '@/platform/device/contract';

/** The device's first language; Chinese splits by script, and simplified stands for an unknown one. */
export function requestedLanguage({ languageCode, scriptCode }: DeviceLocale): string {
  if (languageCode !== 'zh') return languageCode;
  return scriptCode === 'Hant' ? 'zh_tw' : 'zh_cn';
}
