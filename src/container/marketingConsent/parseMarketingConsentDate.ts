import i18next from 'i18next';
import { formatDate } from '@/utils/time';

/** The day of a consent, as a sentence in the app's language names it. */
export function parseMarketingConsentDate(date: Date): string {
  switch (i18next.resolvedLanguage) {
    case 'ko':
      return formatDate(date, 'yyyy년 M월 d일');
    case 'en':
      return formatDate(date, 'MMM d, yyyy');
    default:
      return formatDate(date, 'yyyy年 M月 d日');
  }
}
