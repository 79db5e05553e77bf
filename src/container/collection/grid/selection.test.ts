/*
 * Checks readSelection against a table in which each row gives a selection, the marks expected for
 * the ids A, B and C, and whether several can be chosen. No row selects C, so it must not turn up.
 */
import { expect, test } from 'vitest';
import { readSelection, type Selection } from './selection';

const [A, B] = [{ collectionId: 'A' }, { collectionId: 'B' }];

/** Each chosen cell with its order number, or "-" where it shows none. */
const chosen = (selection: Selection) => {
  const { isSelected, indexOf } = readSelection(selection);
  return ['A', 'B', 'C']
    .filter(isSelected)
    .map((id) => `${id}${indexOf(id) < 0 ? '-' : indexOf(id) + 1}`)
    .join(' ');
};

// The cells are walked from A to C, so choosing B before A reads A2 B1.
test.each<[Selection, string, boolean]>([
  [{}, '', false],
  [{ selectedVossel: A }, 'A-', false],
  [{ selectedVossel: [B, A] }, 'A2 B1', true],
  [{ selectedVossel: [] }, '', true],
  [{ selectedCollectionId: ['A', 'B'] }, 'A- B-', true],
  [{ selectedCollectionId: 'A', selectedVossel: B }, 'A-', false],
  [{ selectedCollectionId: '', selectedVossel: B }, 'B-', false],
])('%j marks "%s"', (selection, marks, isMultiple) => {
  expect(chosen(selection)).toBe(marks);
  expect(readSelection(selection).isMultipleSelect).toBe(isMultiple);
});
