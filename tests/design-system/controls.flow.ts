import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const TOKEN = '/bff/v3/users/web-login-token';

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

test('the web shop opens for the signed-in fan', async ({ page, open, sandbox }) => {
  await open({ path: '/gallery', c: 'Controls', as: 'fan@tavio.test' });
  const press = () => region(page, 'Web shop').getByRole('button').tap();

  await sandbox.fault({ path: TOKEN, status: 500, times: 1 });
  await press();
  await expect.poll(async () => (await sandbox.requests(TOKEN)).length).toBe(1);
  await press();
  await expect.poll(() => page.evaluate(() => window.phone.opened)).toHaveLength(1);

  const [address] = await page.evaluate(() => window.phone.opened);
  expect(address).toMatch(/\/login\/app-to-web\?token=[\w-]+$/);
  await expect.poll(() => sandbox.logged('CLICK_POINT_BUTTON_WEBSHOP')).toHaveLength(1);
});
