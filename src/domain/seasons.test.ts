import { expect, test } from 'vitest';
import { getSeasonMap } from './seasons';

test('seasons of one name stand together, the last one first', () => {
  const titles = ['Dawn01', 'Dawn 02 extra', 'Dusk1', '2026', 'Debut', 'Été01', 'Dawn03'];
  const numbers = [...getSeasonMap(titles)].map(([name, entries]) => [
    name,
    ...entries.map(({ key, original }) => `${key} = ${original}`),
  ]);
  expect(numbers).toEqual([
    ['Dawn', '03 = Dawn03', '02 extra = Dawn 02 extra', '01 = Dawn01'],
    ['Dusk', '1 = Dusk1'],
    ['2026'],
    ['Debut'],
    ['Été01'],
  ]);
});
