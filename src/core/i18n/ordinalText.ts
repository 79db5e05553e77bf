import i18next from 'i18next';
import { formatNumbersOnlyWithComma, getOrdinal } from '@/utils/numberFormat';

/** "1,234th" for texts that name a place or a day. Other languages than English say the rest themselves. */
export const ordinalText = (value: number): string =>
  formatNumbersOnlyWithComma(value) + (i18next.resolvedLanguage === 'en' ? getOrdinal(value) : '');
