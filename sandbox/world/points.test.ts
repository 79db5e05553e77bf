/*
 * Takes one fan's points through earning, spending and expiry on a clock moved by hand, with steps
 * that build on the rows left by those before them.
 */
import { expect, test } from 'vitest';
import { Clock, DAY } from './clock';
import { People } from './people';
import { Points } from './points';
import { firstPeople } from './seed/people';

const title = { en: 'Anything' };

test('reward points are spent first, run out after a year, and are all in the history', () => {
  const clock = new Clock();
  clock.moveTo(Date.parse('2026-03-15T12:00:00Z'));
  const points = new Points(clock);
  const [fan] = new People(clock, firstPeople(clock)).all;
  const balance = () => points.balance(fan!, 'vellora');

  points.earn(fan!, 'vellora', { title, freeAmount: 100 });
  points.earn(fan!, 'vellora', { title, amount: 300, category: 'purchase' });
  points.spend(fan!, 'vellora', 30, title);
  clock.advance(31 * DAY);
  points.earn(fan!, 'vellora', { title, freeAmount: 50 });
  expect(balance()).toEqual({ balance: 300, freeBalance: 120 });
  expect(() => points.spend(fan!, 'vellora', 421, title)).toThrow('POINT_NOT_ENOUGH');
  expect(points.balance(fan!, 'ondrel')).toEqual({ balance: 0, freeBalance: 0 });

  clock.moveTo(Date.parse('2027-03-31T12:00:00Z'));
  // The cutoff is 1 April 2026: of the 100 earned in March 70 are left after the 30 spent, while
  // the 50 from 15 April last longer.
  expect(points.expiringNextMonth(fan!, 'vellora')).toBe(70);
  clock.advance(DAY);
  // It is 1 April now, and reading the balance is itself what adds the expiry row of -70.
  expect(balance()).toEqual({ balance: 300, freeBalance: 50 });
  points.spend(fan!, 'vellora', 60, title);
  expect(balance()).toEqual({ balance: 290, freeBalance: 0 });
  const rows = points.history(fan!, 'vellora').map((row) => [row.amount, row.freeAmount]);
  expect(rows).toEqual([
    [0, 100],
    [300, 0],
    [0, -30],
    [0, 50],
    [0, -70],
    [-10, -50],
  ]);
});
