import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { SLOWNESS } from '../harness/slowDown';
import { drag, example } from './hand';

const PAGE = { path: '/gallery', c: 'Sheets' };

async function openSheet(page: Page, title: string) {
  const owner = example(page, title);
  const sheet = page.getByRole('dialog');
  await owner.getByRole('button').tap();
  await sheet.waitFor();
  await page.waitForTimeout(500);
  return {
    sheet,
    top: async () => (await sheet.boundingBox())?.y ?? 0,
    /** What the sheet has told its screen. */
    calls: () => owner.getByRole('status').textContent(),
    gone: () => sheet.waitFor({ state: 'detached' }),
  };
}

test('a sheet whose body fits is dragged anywhere, and closes on a fling, a touch beside it and the back key', async ({
  page,
  open,
}) => {
  await open(PAGE);
  const { sheet, top, calls, gone } = await openSheet(page, 'Short');
  const row = sheet.getByText('Season 2');
  const rest = await top();

  const letGo = await drag(page, row, { by: 90, speed: 1, hold: true });
  await expect.poll(top).toBeCloseTo(rest + 90, 0);
  await letGo();
  await expect.poll(top).toBe(rest);

  const letMouseGo = await drag(page, row, { by: 150, speed: 2.5, mouse: true, hold: true });
  await page.waitForTimeout(300 * SLOWNESS);
  await letMouseGo();
  await expect.poll(top).toBe(rest);
  expect(await calls()).toBe('');

  await drag(page, row, { by: 150, speed: 2.5, mouse: true });
  await gone();
  expect(await calls()).toBe('closed');

  await openSheet(page, 'Short');
  await page.touchscreen.tap(20, 20);
  await gone();
  await openSheet(page, 'Short');
  expect(await page.evaluate(() => window.phone.back())).toBe(true);
  await gone();
  expect(await calls()).toBe('closed, closed, closed');
});

test('a sheet whose body is too long scrolls it, and is dragged by its header', async ({
  page,
  open,
}) => {
  await open(PAGE);
  const { sheet, top } = await openSheet(page, 'Long');
  const rest = await top();
  expect((await sheet.boundingBox())!.height).toBeCloseTo(844 * 0.75, 0);

  const row = sheet.getByText('Season 6', { exact: true });
  const place = (await row.boundingBox())!.y;
  await drag(page, row, { by: -120, speed: 0.5 });
  await expect.poll(async () => (await row.boundingBox())!.y).toBeLessThan(place - 60);
  await drag(page, sheet.getByText('Season 8', { exact: true }), {
    by: 60,
    speed: 2.5,
    mouse: true,
  });
  await page.waitForTimeout(400);
  expect(await top()).toBe(rest);

  await drag(page, sheet.getByRole('heading'), { by: 150, speed: 2.5, mouse: true });
  await sheet.waitFor({ state: 'detached' });
});

test('the main button acts once, after the sheet has left, however often it is pressed', async ({
  page,
  open,
}) => {
  await open(PAGE);
  const { sheet, top, calls, gone } = await openSheet(page, 'Short');
  const rest = await top();
  await sheet.getByRole('button', { name: 'Clear' }).tap();
  await expect.poll(calls).toBe('second');
  expect(await top()).toBe(rest);

  // A press acts 200 ms later and the slide takes 300: the second comes due in it, the third after it.
  await sheet.getByRole('button', { name: 'Apply' }).focus();
  for (const wait of [230, 210, 0]) {
    await page.keyboard.press('Enter');
    await page.waitForTimeout(wait);
  }
  await gone();
  await page.waitForTimeout(700);
  expect(await calls()).toBe('second, done, closed');

  await openSheet(page, 'Short');
  await sheet.getByRole('button', { name: 'Clear' }).focus();
  await page.evaluate(() => window.phone.back());
  await page.keyboard.press('Enter');
  await gone();
  expect(await calls(), 'a press while the sheet leaves').toBe('second, done, closed, closed');
});

test('an option of the media sheet takes the sheet away and saves', async ({ page, open }) => {
  await open(PAGE);
  const owner = example(page, 'Save media');
  await owner.getByRole('button').tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Save All Files' }).tap();
  await page.getByRole('dialog').waitFor({ state: 'detached', timeout: 250 * SLOWNESS });
  expect(await owner.getByRole('status').textContent()).toBe('all');
});
