import { act, cleanup, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DarkMainCard, EndedSolvaneListItem } from './index';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const HOUR = 3_600_000;

test('a card that stays on screen counts down to the end of each poll in turn', () => {
  const card = (time: { isActive: boolean; timeStampInfoText: string }) => (
    <DarkMainCard imageUrl="" mainTitleText="" pollsLength={2} ongoingPollIdx={0} {...time} />
  );
  const endIn = (hours: number) => ({
    isActive: true,
    timeStampInfoText: new Date(Date.now() + hours * HOUR).toISOString(),
  });
  const timer = () => screen.getByRole('timer').textContent;

  const { rerender } = render(card({ isActive: false, timeStampInfoText: 'Starts at 03.08' }));
  screen.getByText('Starts at 03.08');
  rerender(card(endIn(73)));
  expect(timer()).toBe('73H : 00M : 00S');
  vi.setSystemTime(Date.now() + 74 * HOUR);
  act(() => void vi.advanceTimersByTime(1000));
  expect(timer()).toBe('00H : 00M : 00S');
  rerender(card(endIn(2)));
  expect(timer()).toBe('02H : 00M : 00S');
});

test('a past title with line breaks stands on one line', () => {
  render(
    <EndedSolvaneListItem
      onPress={() => {}}
      imageUrl=""
      solvaneTitleText={'One\nevening\nin May'}
      solvaneUsedVuno={0}
    />,
  );
  const title = screen.getByText(/^One evening/);
  expect(title.textContent).toBe('One evening\nin May');
  expect(getComputedStyle(title).whiteSpace).toBe('nowrap');
});
