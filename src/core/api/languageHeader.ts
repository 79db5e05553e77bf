import i18next from 'i18next';
import { getAcceptLanguage } from '@/utils/acceptLanguage';

/** Asks for answers in the language that the app speaks now. */
export const getLanguageHeader = () => ({
  'accept-language': getAcceptLanguage(i18next.resolvedLanguage ?? 'en'),
});
