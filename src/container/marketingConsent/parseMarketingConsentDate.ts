import i18next from 'i18next';
import { formatDate } from '@/utils/time';
import { MONTH_NAMES } from '@/utils/time/monthNames';

/** The day of a consent, as a sentence in the app's language names it. */
export function parseMarketingConsentDate(date: Date): string {
  switch (i18next.resolvedLanguage) {
    case 'ko':
      return formatDate(date, 'yyyy년 M월 d일');
    case 'en':
      return `${MONTH_NAMES[date.getMonth()]} ${formatDate(date, 'd, yyyy')}`;
    default:
      return formatDate(date, 'yyyy年 M月 d日');
  }
}
