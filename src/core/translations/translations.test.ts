import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';

type Texts = Record<string, string>;

const LANGUAGES = ['en', 'ko', 'ja', 'zh_cn', 'zh_tw'] as const;
type Language = (typeof LANGUAGES)[number];

/** Every name that some caller passes. */
const PLACEHOLDERS = new Set(
  `n date m member d artist vuno strNumber season h market vosselAmount nickname y agreeDate amount
  chooseID Artist time price percent memberName artistName denyDate vosselpluralAmount vunoAmount
  entireStartDate rank PollTitle slotName solvaneTitle appversion fanNumber collectionNumber email
  name number title selected available Member membership dday old new count gridName pointAmount
  userCount vosselCount userID vunoUsed`.split(/\s+/),
).add('Solvane Name');

/** Texts whose sentence is built differently than in English. */
const OWN_PLACEHOLDERS: Texts = {
  CHALLENGE_DETAILED_DESC: 'artistName',
  SPECIAL_DES1: 'date',
  SPECIAL_DES3: '',
};

/** Pieces of a sentence that a language's word order doesn't need. */
const EMPTY_TEXTS: Record<Language, string[]> = {
  en: ['ATTENDANCE_CHALLENGE_DESC1', 'ATTENDANCE_CHALLENGE_DESC2', 'MAIN_SPIN_AVAILABLE_MESSAGE_1'],
  ko: [
    'ATTENDANCE_BOTTOMSHEET_DESC_3',
    'ATTENDANCE_CHALLENGE_DESC',
    'GRID_VOSSEL_DESC1',
    'MIMORA_CREATE_POST_SELECT_ARTIST_TITLE_0',
    'SPIN_RESULT_SUCCESS_DESC_1',
  ],
  ja: [
    'ATTENDANCE_BOTTOMSHEET_DESC_3',
    'ATTENDANCE_CHALLENGE_DESC',
    'GRID_VOSSEL_DESC1',
    'MIMORA_CREATE_POST_SELECT_ARTIST_TITLE_0',
    'SPIN_RESULT_SUCCESS_DESC_1',
  ],
  zh_cn: [
    'ATTENDANCE_BOTTOMSHEET_DESC_3',
    'ATTENDANCE_CHALLENGE_DESC',
    'MIMORA_CREATE_POST_SELECT_ARTIST_TITLE_0',
  ],
  zh_tw: [
    'ATTENDANCE_BOTTOMSHEET_DESC_3',
    'ATTENDANCE_CHALLENGE_DESC',
    'MIMORA_CREATE_POST_SELECT_ARTIST_TITLE_0',
  ],
};

const read = (language: Language): Texts =>
  JSON.parse(readFileSync(join(__dirname, `${language}.json`), 'utf8'));

const english = read('en');

/** The names between double braces, sorted; a brace left over counts as a name and so shows up. */
function placeholdersOf(text: string): string {
  const names = Array.from(text.matchAll(/\{\{(.*?)\}\}/g), (match) => match[1]);
  const rest = text.replace(/\{\{.*?\}\}/g, '').match(/[{}]/g) ?? [];
  return [...new Set([...names, ...rest])].sort().join();
}

/** The marked spans, as "strong strong"; what isn't a whole span of a known tag shows up as it is. */
function tagsOf(text: string): string {
  const span = /<(strong|email|date)>[^<>]+<\/\1>/g;
  const spans = Array.from(text.matchAll(span), (match) => match[1]);
  const rest = text.replace(span, '').match(/<[^>]*>?/g) ?? [];
  return [...spans, ...rest].join(' ');
}

/** Key to value for every text, so that a difference names its key. */
const mapTexts = (texts: Texts, map: (text: string, key: string) => string): Texts =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, map(text, key)]));

describe.each(LANGUAGES)('%s', (language) => {
  const texts = read(language);

  it('holds the same keys as English, in the same order', () => {
    expect(Object.keys(texts)).toEqual(Object.keys(english));
  });

  it('asks callers only for values that they pass', () => {
    const expected = mapTexts(english, placeholdersOf);
    if (language !== 'en') Object.assign(expected, OWN_PLACEHOLDERS);
    expect(mapTexts(texts, placeholdersOf)).toEqual(expected);

    const names = Object.values(texts).map(placeholdersOf).join().split(',').filter(Boolean);
    expect(names.filter((name) => !PLACEHOLDERS.has(name))).toEqual([]);
  });

  it('marks the same spans as English', () => {
    const expected = mapTexts(english, tagsOf);
    if (language === 'zh_tw') expected.SPECIALVOSSEL_MODAL_DESC_B = '';
    expect(mapTexts(texts, tagsOf)).toEqual(expected);
  });

  it('leaves only unneeded sentence pieces empty', () => {
    const empty = Object.keys(texts).filter((key) => texts[key]?.trim() === '');
    expect(empty.sort()).toEqual(EMPTY_TEXTS[language]);
  });
});
