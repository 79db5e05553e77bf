import { expect, test } from 'vitest';
import { keepPlace, slotsFrom } from './slots';

const at = (keys: string, view: string) => slotsFrom([...keys], keys.indexOf(view));

test.each([
  { name: 'items come in above', before: at('CDE', 'D'), keys: 'ABCDE', view: 'D' },
  { name: 'items come in on both sides', before: at('C', 'C'), keys: 'ABCDE', view: 'C' },
  { name: 'the item in view goes', before: at('ABCD', 'B'), keys: 'ACD', view: 'C' },
  { name: 'the last item goes', before: at('ABCD', 'D'), keys: 'ABC', view: 'C' },
  { name: 'one above goes', before: at('ABCD', 'C'), keys: 'BCD', view: 'C' },
  { name: 'all are others', before: at('AB', 'B'), keys: 'XYZ', view: 'X' },
])('when $name, $view is in view and nothing scrolls', ({ before, keys, view }) => {
  const { first, current } = keepPlace(before, [...keys]);
  expect([current, keys[current - first]]).toEqual([before.current, view]);
});

test('an opening place outside of the list is moved into it', () => {
  expect(slotsFrom(['A', 'B'], 7).first).toBe(-1);
  expect(slotsFrom(['A', 'B'], -1).first).toBe(-0);
});
