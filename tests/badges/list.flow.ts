import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const BADGES = '/bff/v4/badges';
const asFan = { as: 'fan@tavio.test', link: 'tavio://vellora/activity/badge' };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** What the list was asked with, besides the artist. */
const asked = async (sandbox: TestSandbox) =>
  (await sandbox.requests(BADGES)).map(({ query: { artistId, ...rest } }) => rest);

async function choose(page: Page, selected: string, category: string) {
  await button(page, selected).click();
  await page.getByRole('radio', { name: category, exact: true }).click();
}

test('a fan goes on to their last badges, and reads how a type of them is earned', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await page.getByText('25 items').waitFor();
  expect(await asked(sandbox)).toEqual([{ skip: '0' }]);

  await page.mouse.move(195, 500);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 500);
      return button(page, /^Solvane Voter/).isVisible();
    })
    .toBe(true);
  // The first of two that were given on either side of two days ago.
  expect(await page.getByText('New', { exact: true }).count()).toBe(1);
  expect((await asked(sandbox)).slice(0, 2)).toEqual([{ skip: '0' }, { skip: '20' }]);

  await button(page, 'About Event').click();
  const sheet = page.getByRole('dialog');
  await sheet.getByText('Solvane: Take part in an ongoing Solvane').waitFor();
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await sheet.waitFor({ state: 'detached' });
  await expect
    .poll(() => sandbox.logged(/BADGE/))
    .toMatchObject([
      { event: 'VIEW_ACTIVITY_BADGE_LIST', badge_count: 25, category: 'All', sub_category: 'All' },
      { event: 'VIEW_ACTIVITY_BADGE_LIST', badge_count: 25 },
      { event: 'CLICK_BADGE_SECTION_DETAIL', type: 'Event' },
      { event: 'CLICK_BADGE_SECTION_DETAIL_CTA', type: 'Event' },
    ]);

  // The next visit begins with the first page again.
  const before = (await asked(sandbox)).length;
  await page.keyboard.press('Escape');
  await page.evaluate(() => window.phone.open('MyBadgeScreen', undefined));
  await page.getByText('25 items').waitFor();
  await button(page, /^Ilvane Top 10/)
    .first()
    .waitFor();
  expect((await asked(sandbox)).slice(before)).toEqual([{ skip: '0' }]);
});

test('badges are filtered by category and by what it is divided into', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await choose(page, 'All', 'Grid');
  await button(page, 'First one').click();
  await button(page, /^Grid Top 10/)
    .first()
    .waitFor({ state: 'detached' });
  expect(await button(page, /First Grid/).count()).toBe(3);
  // Nothing of these types can follow any more.
  expect(await page.getByText('No badges received').count()).toBe(2);

  // Chosen again, it keeps what the fan has picked from it.
  await choose(page, 'Grid', 'Grid');
  expect(await button(page, 'First one').getAttribute('aria-pressed')).toBe('true');

  await choose(page, 'Grid', 'Offline');
  await heading(page, 'Ranking').waitFor();
  await expect.poll(() => button(page, 'All').count()).toBe(0);
  expect(await button(page, 'On site').getAttribute('aria-pressed')).toBe('false');

  const firstPages = async () => (await asked(sandbox)).filter(({ skip }) => skip === '0');
  await expect
    .poll(firstPages)
    .toEqual([
      { skip: '0' },
      { skip: '0', badgeCategory: 'Grid' },
      { skip: '0', badgeCategory: 'Grid', badgeSubCategory: 'first' },
      { skip: '0', badgeCategory: 'Offline' },
    ]);
  await expect
    .poll(() => sandbox.logged('CLICK_BADGE_CATEGORY'))
    .toMatchObject([{ category: 'Grid' }, { category: 'Grid' }, { category: 'Offline' }]);
});
