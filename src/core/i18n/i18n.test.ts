import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  sessionStorage.clear();
  vi.resetModules();
});

async function startIn(tag: string) {
  sessionStorage.setItem('phone.locale', tag);
  vi.resetModules();
  const { default: i18n, initI18n } = await import('./i18n');
  await initI18n();
  return i18n;
}

test.each([
  ['en-GB', 'en', 'en'],
  ['ko-KR', 'ko', 'ko'],
  ['ja-JP', 'ja', 'ja'],
  ['fr-FR', 'fr', 'en'],
])('a device in %s asks for %s and reads %s', async (tag, requested, resolved) => {
  const i18n = await startIn(tag);
  expect([i18n.language, i18n.resolvedLanguage]).toEqual([requested, resolved]);
  expect(i18n.t('MINUTE_AGO', { m: 5 })).toBe(
    { en: '5m ago', ko: '5분 전', ja: '5分前' }[resolved],
  );
});

test('an empty text stays empty, an unknown key shows as itself, and values go in unescaped', async () => {
  const i18n = await startIn('ko-KR');
  expect(i18n.t('SPIN_RESULT_SUCCESS_DESC_1')).toBe('');
  expect(i18n.t('Vuno')).toBe('Vuno');
  expect(i18n.t('HOUR_AGO', { h: '<b>' })).toBe('<b>시간 전');
});

test('the language changes while the app runs', async () => {
  const i18n = await startIn('en-US');
  await i18n.changeLanguage('ko');
  expect(i18n.t('JUST_NOW')).toBe('방금 전');
  expect(i18n.t('UNMUTE')).toBe('음소거 해제');
});
