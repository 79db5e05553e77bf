import i18next from 'i18next';
import type { TextSet } from './textSets';

/**
 * Texts that come with one page. Put among those that all pages share, they would keep a language that
 * isn't there yet from ever being loaded. Gives where the page looks for its texts.
 */
export function addPageTexts(
  page: string,
  texts: Record<TextSet, Record<string, string>>,
): readonly string[] {
  for (const [language, own] of Object.entries(texts))
    i18next.addResourceBundle(language, page, own);
  return ['translation', page];
}
