import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const region = (page: Page, name: string) => page.getByRole('region', { name, exact: true });

test('a switch asks its owner and shows what the owner decides', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Controls' });
  const example = region(page, 'Switch, medium');
  const isOn = (name: string) => example.getByRole('switch', { name }).getAttribute('aria-checked');

  await example.getByRole('switch', { name: 'Notifications' }).tap();
  await example.getByRole('switch', { name: 'Owner that never changes' }).tap();
  expect([await isOn('Notifications'), await isOn('Opposite')]).toEqual(['false', 'true']);
  expect(await isOn('Owner that never changes')).toBe('false');
});

test('a disabled link takes no press', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Controls' });
  const example = region(page, 'Link');
  await example.getByRole('button', { name: 'Primary' }).first().tap();
  await example.getByText('Disabled').tap({ force: true });
  await example.getByText('Presses: 1').waitFor();
});

test('a list comes to rest at its steps', async ({ page, open }) => {
  await open({ path: '/gallery', c: 'Controls' });
  const list = region(page, 'List that rests at steps');
  await list.scrollIntoViewIfNeeded();
  const middle = async (step: string) => {
    const box = (await list.getByText(step, { exact: true }).boundingBox())!;
    return Math.round(box.x + box.width / 2);
  };
  const start = await middle('1');
  const box = (await list.boundingBox())!;
  await page.mouse.move(box.x + 100, box.y + 80);
  await page.mouse.wheel(340, 0);
  await expect.poll(() => middle('3')).toBe(start);
});
