import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

/** Where the filters stand, seen from the tabs above the list. Below 0 they are out of sight. */
async function placeOfFilters(page: Page): Promise<number> {
  const tabs = (await page.getByRole('button', { name: 'Melodex' }).boundingBox())!;
  const chip = (await page.getByRole('button', { name: 'Season' }).boundingBox())!;
  return Math.round(chip.y + chip.height / 2 - tabs.y - tabs.height);
}

test('the filters leave while a fan scrolls down and return as soon as they scroll up', async ({
  page,
  open,
}) => {
  await open({ as: 'collector@tavio.test', link: 'tavio://vellora/collect' });
  await page.getByText('140 types').waitFor();
  const below = await placeOfFilters(page);
  expect(below).toBeGreaterThan(80);

  await page.mouse.move(195, 450);
  await page.mouse.wheel(0, 1200);
  await expect.poll(() => placeOfFilters(page)).toBeLessThan(0);
  await page.mouse.wheel(0, -200);
  await expect.poll(() => placeOfFilters(page)).toBeGreaterThan(0);
  expect(await placeOfFilters(page)).toBeLessThan(50);
  await page.mouse.wheel(0, -1000);
  await expect.poll(() => placeOfFilters(page)).toBe(below);
});

test('a fan without cards reads so, under the filters', async ({ page, open }) => {
  await open({ as: 'linked@tavio.test', link: 'tavio://vellora/collect' });
  await page.getByText("You don't have any Vossels yet").waitFor();
  expect(await placeOfFilters(page)).toBeGreaterThan(0);
});
