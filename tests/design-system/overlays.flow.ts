import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const region = (page: Page, name: string) => page.getByRole('region', { name, exact: true });
const back = (page: Page) => page.evaluate(() => window.phone.back());

test('a dialog is left only through its buttons', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Dialog', lang: 'ko' });
  await region(page, 'Two buttons').getByRole('button').click();
  const dialog = page.getByRole('dialog');
  const [left, right] = await Promise.all([
    dialog.getByRole('button', { name: '취소' }).boundingBox(),
    dialog.getByRole('button', { name: '확인' }).boundingBox(),
  ]);
  expect(left!.width).toBeCloseTo(right!.width);
  expect(right!.x - left!.x - left!.width).toBeCloseTo(16);

  await page.touchscreen.tap(20, 400);
  expect(await back(page)).toBe(true);
  await dialog.getByRole('button', { name: '취소' }).tap();
  await dialog.waitFor({ state: 'detached' });
  expect(await back(page)).toBe(false);
});

test('a backdrop closes at the touch, and the touch goes no further', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Dialog' });
  const example = region(page, 'Backdrop that a touch closes');
  const button = (await example.getByRole('button').boundingBox())!;
  const tapButton = () => page.touchscreen.tap(button.x + 10, button.y + 10);
  const note = page.getByRole('note');

  await tapButton();
  await note.tap();
  await note.waitFor();
  await tapButton();
  await note.waitFor({ state: 'detached' });
  await page.waitForTimeout(300);
  expect(await example.innerText()).toContain('Opened: 1');

  await tapButton();
  await note.waitFor();
  expect(await back(page)).toBe(true);
  await note.waitFor({ state: 'detached' });
});

test('the app-wide dialog changes in place and closes', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Dialog' });
  await region(page, 'App-wide').getByRole('button').tap();
  await page.getByRole('dialog', { name: 'Leave without saving?' }).waitFor();
  await page.getByRole('button', { name: 'Confirm' }).tap();
  await page.getByRole('dialog', { name: 'Second' }).waitFor();
  expect(await page.getByRole('dialog').count()).toBe(1);
  await page.getByRole('button', { name: 'Confirm' }).tap();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

test('a dropdown opens under its button and closes on a choice, a tap beside it and the back key', async ({
  page,
  open,
}) => {
  await open({ path: '/gallery', c: 'Dropdown' });
  const example = region(page, 'Right');
  const button = example.getByRole('button');
  const menu = page.getByRole('radiogroup');
  const closed = () => menu.waitFor({ state: 'detached' });

  await button.tap();
  const [at, list] = await Promise.all([button.boundingBox(), menu.boundingBox()]);
  expect(list!.x + list!.width).toBeCloseTo(at!.x + at!.width);
  expect(list!.y).toBeCloseTo(at!.y + at!.height + 8);
  expect(list!.width).toBe(140);
  await page.getByRole('radio', { name: 'Oldest' }).tap();
  await closed();
  await example.getByText('Oldest').waitFor();

  await button.tap();
  await menu.waitFor();
  await page.touchscreen.tap(20, 700);
  await closed();

  await button.tap();
  await menu.waitFor();
  expect(await back(page)).toBe(true);
  await closed();
  expect(await back(page), 'a closed list leaves the key to others').toBe(false);
  await example.getByText('Presses: 3').waitFor();

  await region(page, 'Long list').getByRole('button').tap();
  const last = page.getByRole('radio', { name: 'Season 12' });
  await last.scrollIntoViewIfNeeded();
  await last.tap();
  await region(page, 'Long list').getByText('Season 12').waitFor();
});

test('a tooltip closes on a tap beside it, or on its cross alone', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Tooltip' });
  const tooltip = page.getByRole('tooltip');
  const gone = () => tooltip.waitFor({ state: 'detached' });

  const button = region(page, 'At a button').getByRole('button');
  await button.tap();
  const at = (await button.boundingBox())!;
  const box = (await tooltip.boundingBox())!;
  expect(box.x + box.width).toBeCloseTo(at.x + at.width);
  expect(box.y).toBeCloseTo(at.y + at.height + 8);
  await tooltip.tap();
  await tooltip.waitFor();
  await page.touchscreen.tap(20, 700);
  await gone();

  await region(page, 'On the screen, with a close cross').getByRole('button').tap();
  expect((await tooltip.boundingBox())!.width).toBe(310);
  await page.touchscreen.tap(20, 700);
  await tooltip.getByRole('button', { name: 'Close' }).tap();
  await gone();
});
