import i18next from 'i18next';
import { convertISO8601ToFormattedDate } from '@/utils/time';

const isEnglish = () => i18next.resolvedLanguage === 'en';

/** The day of an ISO-8601 time on the device's calendar: "Mar 5, 2025", elsewhere "2025.03.05". */
export const dayText = (time: string): string =>
  convertISO8601ToFormattedDate(time, isEnglish() ? 'MMM d, yyyy' : 'yyyy.MM.dd');

/** As `dayText`, with hours and minutes: "Mar 5, 2025 14:03". */
export const dayAndTimeText = (time: string): string =>
  convertISO8601ToFormattedDate(time, `${isEnglish() ? 'MMM d, yyyy' : 'yyyy.MM.dd'} HH:mm`);
