import { act, cleanup, render, screen } from '@testing-library/react';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import i18next from 'i18next';
import { initI18n } from '@/core/i18n';
import { DarkMainCard, DarkMultiColumnCard, EndedSolvaneListItem } from './index';

beforeAll(initI18n);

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

test.each([
  ['en', 1, '1st'],
  ['en', 22, '22nd'],
  ['en', 112, '112th'],
  ['ko', 22, '22위'],
  ['en', 0, 'Closed2/3th'],
])('in %s rank %d reads %s', async (language, rank, text) => {
  await i18next.changeLanguage(language);
  const { container } = render(
    <DarkMultiColumnCard
      stateLabelText="Closed"
      pollIdx={2}
      pollsLength={3}
      rank={rank}
      detailsList={[]}
    />,
  );
  expect(container.textContent).toBe(text);
});
