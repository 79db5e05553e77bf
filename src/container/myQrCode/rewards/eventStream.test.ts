/*
 * Checks that the event reader hands on each event once, however the stream's text is cut.
 */
import { expect, test } from 'vitest';
import { eventReader } from './eventStream';

/** What is handed on while the text grows letter by letter, and then ends. */
function read(text: string): string[] {
  const data: string[] = [];
  const take = eventReader((one) => data.push(one));
  // Feeds every prefix, the empty one included. 'data: 1\n\n' has 9 characters, so its event is
  // due at length 9, and no longer prefix may repeat it.
  for (let length = 0; length <= text.length; length++) take(text.slice(0, length));
  take(text);
  return data;
}

// Only one blank after the colon is dropped, so two leave ' b'. Text without its closing blank
// line yields nothing.
test.each([
  ['two at once', 'data: 1\n\ndata: 2\n\n', ['1', '2']],
  ['with and without a blank', 'data:{"a": 1}\n\ndata:  b\n\n', ['{"a": 1}', ' b']],
  ['over several lines', 'event: x\ndata: {\ndata: }\n\n', ['{\n}']],
  ['nothing but a sign of life', ': hello\n\n\n\n', []],
  ['broken off', 'data: 1\n\ndata: {"rew', ['1']],
])('events are read once each: %s', (_, text, expected) => {
  expect(read(text)).toEqual(expected);
});
