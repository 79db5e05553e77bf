/*
 * Checks how transactions become sections and rows, and which texts one transaction puts on the
 * screen. Grouping is tested as plain data, the item by rendering it and reading its texts in
 * document order.
 */
import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { PointTransaction } from '@/domain/points';
import { PointTransactionItem } from './PointTransactionItem';
import { groupByDate, toPointRows } from './pointTransactions';

/**
 * A neutral transaction, so that each case names only the fields it is about.
 */
const transaction = (more: Partial<PointTransaction>): PointTransaction => ({
  title: '',
  category: '',
  amount: 0,
  freeAmount: 0,
  isIncrement: false,
  createdAt: '2026-03-05T12:00:00',
  ...more,
});

test('a day that comes again joins its first section, and a row without a day is left out', () => {
  // The first and last times share a day although another day stands between them, and 'soon'
  // can't be read as a time.
  const days = ['2026-03-05T23:59:59', 'soon', '2026-03-04T08:00:00', '2026-03-05T00:00:00'];
  const sections = groupByDate(days.map((createdAt) => transaction({ createdAt })));
  expect(sections.map(({ title, data }) => [title, data.map((one) => one.createdAt)])).toEqual([
    ['2026.03.05', [days[0], days[3]]],
    ['2026.03.04', [days[2]]],
  ]);
  // A divider comes before each section but the first, hence one for two sections.
  expect(toPointRows(sections).map(({ kind }) => kind)).toEqual([
    ...['day', 'transaction', 'transaction', 'divider'],
    ...['day', 'transaction'],
  ]);
});

test.each([
  [{ category: 'earn', freeAmount: 500, isIncrement: true }, ['+500P', 'EARN · Reward Point']],
  [{ category: 'earn', amount: 1_200, isIncrement: true }, ['+1,200P', 'EARN · Point']],
  [
    { category: 'use', amount: -220, freeAmount: -80 },
    ['-300P', 'REWARD_POINT_USED', '-80P', 'USE'],
  ],
  [{ category: 'use', amount: -300 }, ['-300P', 'USE']],
  [{ category: 'expire', freeAmount: -60 }, ['-60P', 'REWARD_POINT_USED', '-60P', 'EXPIRE']],
  [{ category: 'make_good', freeAmount: 50, isIncrement: true }, ['+50P']],
])('%o reads %o', (row, expected) => {
  const { container } = render(<PointTransactionItem transaction={transaction(row)} />);
  // Elements without child elements are the ones that hold the texts. The keys appear
  // untranslated, and cutting the prefix turns POINT_TRANSACTION_CATEGORY_EARN into EARN.
  const texts = [...container.querySelectorAll('*')]
    .filter(({ childElementCount }) => childElementCount === 0)
    .map(({ textContent }) => textContent.replace(/POINT_TRANSACTION_(CATEGORY_)?/, ''));
  // The title is '' in these cases, so its empty text is filtered out.
  expect(texts.filter(Boolean)).toEqual(expected);
});
