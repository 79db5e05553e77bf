const ALLOWED = [
  'A-Za-z0-9',
  '\\u3131-\\u318E', // Hangul letters
  '\\uAC00-\\uD7A3', // Hangul syllables
  '\\u4E00-\\u9FFF', // Chinese characters
  '\\u3040-\\u30FF', // Hiragana and Katakana
  '\\u3100-\\u312F\\u31A0-\\u31BF', // Bopomofo
  '\\u02C9-\\u02CB\\u02D9', // its tone marks
];
const DISALLOWED = new RegExp(`[^${ALLOWED.join('')}]`, 'g');

/** What the user typed, without the characters that a nickname may not hold. */
export const sanitizeNicknameInput = (text: string): string => text.replace(DISALLOWED, '');
