import { expect, test } from 'vitest';
import { requestedLanguage } from './requestedLanguage';

test.each([
  ['zh', 'Hant', 'zh_tw'],
  ['zh', 'Hans', 'zh_cn'],
  ['zh', '', 'zh_cn'],
  ['sr', 'Latn', 'sr'],
])('%s in %s script reads %s', (languageCode, scriptCode, expected) => {
  expect(requestedLanguage({ tag: '', regionCode: '', languageCode, scriptCode })).toBe(expected);
});
