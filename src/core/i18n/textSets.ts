import type { BackendModule } from 'i18next';

export type TextSet = 'en' | 'ko' | 'ja' | 'zh_cn' | 'zh_tw';

/**
 * The sets beside English. Each lies in the app's bundle on a phone, and in a file of its own in the
 * browser, so that a start never pays for four languages that nobody reads.
 */
const sets: Record<Exclude<TextSet, 'en'>, () => Promise<{ default: Record<string, string> }>> = {
  ko: () => import('@/core/translations/ko.json'),
  ja: () => import('@/core/translations/ja.json'),
  zh_cn: () => import('@/core/translations/zh_cn.json'),
  zh_tw: () => import('@/core/translations/zh_tw.json'),
};

export const TEXT_SETS: readonly TextSet[] = ['en', 'ko', 'ja', 'zh_cn', 'zh_tw'];

export const textSetBackend: BackendModule = {
  type: 'backend',
  init: () => undefined,
  read: (language, _namespace, done) => {
    const load = language in sets ? sets[language as keyof typeof sets] : undefined;
    // An unknown language has no texts, which makes the engine fall back to English.
    if (!load) return done(null, {});
    load().then(
      (texts) => done(null, texts.default),
      (error: Error) => done(error, false),
    );
  },
};
