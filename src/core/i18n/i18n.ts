import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { HostConfig } from '@/core/config';
import en from '@/core/translations/en.json';
import spoken from '@/core/translations/spoken.json';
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
      // What only screen readers say lies apart from what is shown, and is looked up after it.
      resources: {
        en: { translation: en, spoken: spoken.en },
        ko: { spoken: spoken.ko },
        ja: { spoken: spoken.ja },
        zh_cn: { spoken: spoken.zh_cn },
        zh_tw: { spoken: spoken.zh_tw },
      },
      ns: ['translation', 'spoken'],
      fallbackNS: 'spoken',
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
