import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { HostConfig } from '@/core/config';
import en from '@/core/translations/en.json';
import { device } from '@/platform/device';
import { requestedLanguage } from './requestedLanguage';
import { textSetBackend } from './textSets';

export async function initI18n(): Promise<void> {
  await i18next
    .use(textSetBackend)
    .use(initReactI18next)
    .init({
      lng: requestedLanguage(device.locales()[0]),
      fallbackLng: 'en',
      // "zh_cn" names one set and not a region of "zh".
      load: 'currentOnly',
      resources: { en: { translation: en } },
      partialBundledLanguages: true,
      react: { useSuspense: false },
      interpolation: {
        escapeValue: false,
        defaultVariables: { email: HostConfig.SUPPORT_EMAIL },
      },
      showSupportNotice: false,
    });
}

export default i18next;
