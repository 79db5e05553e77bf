import type { DeviceLocale } from '@/platform/device/contract';

/** The device's first language; Chinese splits by script, and simplified stands for an unknown one. */
export function requestedLanguage(locale: DeviceLocale): string {
  if (locale.languageCode !== 'zh') return locale.languageCode;
  return locale.scriptCode === 'Hant' ? 'zh_tw' : 'zh_cn';
}
