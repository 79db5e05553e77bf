import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { RadioButtonFilter } from '.';

const filterList = [
  { label: 'Artist', value: 'member' },
  { label: 'Season', value: 'season' },
];
const chosen = () =>
  screen.getAllByRole('button', { pressed: true }).map(({ textContent }) => textContent);

test('it keeps the choice itself, and tells of each press', () => {
  const tell = vi.fn();
  render(
    <RadioButtonFilter.Provider filterList={filterList} onSelectedFilterChange={tell}>
      <RadioButtonFilter.List />
    </RadioButtonFilter.Provider>,
  );
  expect(chosen()).toEqual(['Artist']);
  fireEvent.click(screen.getByText('Season'));
  fireEvent.click(screen.getByText('Season'));
  expect(chosen()).toEqual(['Season']);
  expect(tell.mock.calls).toEqual([[filterList[1]], [filterList[1]]]);
});

test('a choice that the page keeps stays until the page changes it', () => {
  render(
    <RadioButtonFilter.Provider
      filterList={filterList}
      // Translated again since, so another record with the same value.
      selectedFilter={{ label: '시즌', value: 'season' }}
    >
      <RadioButtonFilter.List />
    </RadioButtonFilter.Provider>,
  );
  fireEvent.click(screen.getByText('Artist'));
  expect(chosen()).toEqual(['Season']);
});
