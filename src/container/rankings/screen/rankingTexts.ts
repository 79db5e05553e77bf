import i18next from 'i18next';
import texts from '@/core/translations/ranking.json';

const NAMESPACE = 'ranking';

// They come with the ranking page. Put among the texts that all pages share, they would keep a language
// that isn't there yet from ever being loaded.
for (const [language, guide] of Object.entries(texts)) {
  i18next.addResourceBundle(language, NAMESPACE, guide);
}

/** Where the ranking page looks for its texts. */
export const RANKING_TEXTS = ['translation', NAMESPACE];
