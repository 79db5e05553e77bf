export { dayAndTimeText, dayText } from './dateText';
export { TEXT_SETS } from './textSets';
export { initI18n } from './i18n';
export { ordinalText } from './ordinalText';
export { addPageTexts } from './pageTexts';
