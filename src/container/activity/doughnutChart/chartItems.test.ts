/*
 * Checks the arithmetic behind the ring: shares, end angles, rounding and the search for a tapped
 * wedge. The expected values are written out rather than computed.
 */
import { expect, test } from 'vitest';
import { getCoordinate, parseChartItems, percentText, sumOfCounts, wedgeAt } from './chartItems';

const groups = (counts: number[]) =>
  counts.map((count, index) => ({ name: `${index}`, count, profileImage: '', color: '#fff' }));
const parse = (counts: number[]) => {
  const chartData = groups(counts);
  return parseChartItems({ chartData, total: sumOfCounts(chartData) });
};

// In the last case 4999 of 5000 is 99.98%, which reads as 100.0%, though its wedge still ends
// short of 360 degrees.
test.each([
  { counts: [], shares: [], ends: [] },
  { counts: [1], shares: ['100.0%'], ends: [360] },
  { counts: [0, 0], shares: ['0.0%', '0.0%'], ends: [0, 0] },
  {
    counts: [10, 8, 5, 5],
    shares: ['35.7%', '28.6%', '17.9%', '17.9%'],
    ends: [128.57, 231.43, 295.71, 360],
  },
  { counts: [4999, 1], shares: ['100.0%', '0.0%'], ends: [359.93, 360] },
])('$counts divide the ring', ({ counts, shares, ends }) => {
  const items = parse(counts);
  expect(items.map(({ percentage }) => percentText(percentage))).toEqual(shares);
  // Two digits allow a difference of less than 0.005, enough for 10 / 28 * 360 = 128.571 to pass
  // as 128.57.
  items.forEach(({ endAngle }, index) => expect(endAngle).toBeCloseTo(ends[index]!, 2));
});

test('a share is rounded to a tenth, an exact half upward', () => {
  expect([0.4254, 0.2835, 0.0005].map(percentText)).toEqual(['42.5%', '28.4%', '0.1%']);
});

// Distances 31 and 61 lie just off a ring from 32 to 60. In [0, 1, 0] the empty first wedge also
// touches 0 degrees and has to be passed over.
test.each([
  { counts: [10, 8, 5, 5], angle: 64, distance: 50, wedge: 0 },
  { counts: [10, 8, 5, 5], angle: 300, distance: 50, wedge: 3 },
  { counts: [10, 8, 5, 5], angle: 300, distance: 31, wedge: -1 },
  { counts: [10, 8, 5, 5], angle: 300, distance: 61, wedge: -1 },
  { counts: [1], angle: 0, distance: 40, wedge: 0 },
  { counts: [0, 1, 0], angle: 0, distance: 40, wedge: 1 },
  { counts: [1, 1], angle: 180, distance: 40, wedge: 0 },
  { counts: [0, 0], angle: 0, distance: 40, wedge: -1 },
])('a tap at $angle° and $distance from the centre meets $wedge of $counts', (tap) => {
  const point = getCoordinate(tap.angle, tap.distance);
  const ring = { innerRadius: 32, outerRadius: 60 };
  expect(wedgeAt(point, parse(tap.counts), ring)).toBe(tap.wedge);
});
