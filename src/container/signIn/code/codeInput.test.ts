import { expect, test } from 'vitest';
import { deleteAt, enterText, type Code } from './codeInput';

const codeOf = (text: string): Code => text.split('').map((one) => one.replace('_', ''));

test.each([
  ['a digit moves on', '1_____', '2', 1, '12____', 2],
  ['the last digit stays', '12345_', '6', 5, '123456', 5],
  ['a pasted code fills all fields', '______', '123456', 0, '123456', 5],
  ['a short paste starts the code anew', '__7___', '1234', 2, '1234__', 3],
  ['so does typing into a field that holds a digit', '127___', '74', 2, '74____', 1],
  ['a letter is ignored', '1_____', 'a', 1, undefined, 0],
  ['a deletion comes as a key', '1_____', '', 0, undefined, 0],
  ['a full code takes nothing more', '123456', '69', 5, undefined, 0],
  ['nor does a held last field', '12_456', '67', 5, undefined, 0],
])('%s', (_, before, text, index, after, focus) => {
  expect(enterText(codeOf(before), text, index)).toEqual(after && { code: codeOf(after), focus });
});

test.each([
  ['its own digit first', '123___', 2, '12____', 2],
  ['then the one before it', '123___', 3, '12____', 2],
  ['nothing before the first field', '______', 0, undefined, 0],
])('Backspace takes %s', (_, before, index, after, focus) => {
  expect(deleteAt(codeOf(before), index)).toEqual(after && { code: codeOf(after), focus });
});
