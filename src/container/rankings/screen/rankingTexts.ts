import { addPageTexts } from '@/core/i18n';
import texts from '@/core/translations/ranking.json';

/** Where the ranking page looks for its texts. */
export const RANKING_TEXTS = addPageTexts('ranking', texts);
