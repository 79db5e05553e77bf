import i18next from 'i18next';
import { expect, test } from 'vitest';
import { initI18n } from '@/core/i18n';
import { parseMarketingConsentDate } from './parseMarketingConsentDate';

test.each([
  ['ko', '2025년 3월 5일'],
  ['fr', 'Mar 5, 2025'],
  ['zh_tw', '2025年 3月 5日'],
])('in %s the day of a consent reads %s', async (language, expected) => {
  await initI18n();
  await i18next.changeLanguage(language);
  expect(parseMarketingConsentDate(new Date(2025, 2, 5))).toBe(expected);
});
