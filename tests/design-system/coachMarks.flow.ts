import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const region = (page: Page, name: string) => page.getByRole('region', { name, exact: true });

test('the tail of a hint ends at the spot that the screen gives', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'CoachMarks' });
  for (const [name, end, toRight] of [
    ['Above, right', 'bottom', 28],
    ['Below, centre', 'top', undefined],
    ['Below, left', 'top', undefined],
    ['Too long', 'bottom', undefined],
  ] as const) {
    const example = region(page, name);
    const spot = (await example.getByRole('img', { name: 'Spot' }).boundingBox())!;
    const tail = (await example.locator('svg').last().boundingBox())!;
    const bubble = (await example.getByRole('tooltip').locator('..').boundingBox())!;
    const tip = end === 'top' ? tail.y : tail.y + tail.height;
    expect(tip, name).toBeCloseTo(end === 'top' ? spot.y : spot.y + spot.height, 0);
    expect(Math.abs(tail.x + tail.width / 2 - spot.x), name).toBeLessThan(1.1);
    expect(bubble.height, 'one line').toBe(40);
    if (toRight) expect(bubble.x + bubble.width - spot.x).toBeCloseTo(toRight, -0.5);
  }
});
