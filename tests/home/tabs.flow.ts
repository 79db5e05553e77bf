import type { Page } from 'playwright-core';
import { expect, test } from '../harness';
import { beginMissions } from '../harness/missions';

const focusedTab = (page: Page) => page.locator('[aria-selected=true][role=button]').innerText();

test('Home begins with the Start challenge where there is one, and follows the artist', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'missions@tavio.test' });
  await expect.poll(() => focusedTab(page)).toBe('Start');
  await page.getByRole('button', { name: 'Grid' }).click();
  await expect.poll(() => focusedTab(page)).toBe('Grid');
  await page.evaluate(() => window.phone.back());
  await expect.poll(() => focusedTab(page)).toBe('Start');
  await expect.poll(() => sandbox.logged('CLICK_HOME_TAB')).toMatchObject([{ tab_name: 'grid' }]);

  // A link has asked for another tab than Start.
  await page.goto(`${sandbox.url}/?as=missions@tavio.test&link=tavio://grid`);
  await expect.poll(() => focusedTab(page)).toBe('Grid');
});

test('without a Start challenge there is no tab for it, and back leads to the news', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: '/bff/v4/attendances', status: 500 });
  await open({ as: 'missions@tavio.test' });
  await expect.poll(() => focusedTab(page)).toBe('Main');
  expect(await page.getByRole('button', { name: 'Start' }).count()).toBe(0);
  await page.getByRole('button', { name: 'Solvane' }).click();
  await expect.poll(() => focusedTab(page)).toBe('Solvane');
  await page.evaluate(() => window.phone.back());
  await expect.poll(() => focusedTab(page)).toBe('Main');
});

test('a link to Start leads a fan without a challenge to the news', async ({ page, open }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://start' });
  await expect.poll(() => focusedTab(page)).toBe('Main');
  expect(await page.getByText('The challenge period has ended').count()).toBe(0);
});

test('a link to a challenge that has ended says so', async ({ page, open, sandbox }) => {
  await beginMissions(sandbox, { done: 2, hours: -1 });
  await open({ as: 'fan@tavio.test', link: 'tavio://start' });
  await page.getByText('The challenge period has ended').waitFor();
  await expect.poll(() => focusedTab(page)).toBe('Main');
  await expect
    .poll(() => sandbox.logged('TOAST_START_TIMEOUT'))
    .toMatchObject([{ path: 'start_tab', member: 'Ilvane' }]);
});
