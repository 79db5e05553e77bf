import type { Page } from 'playwright-core';
import { expect, test } from '../harness';

const CARDS = '/bff/v3/vossel-summaries';
const PAGE = { path: '/gallery', c: 'CollectFilter', as: 'fan@tavio.test' };

const partsOf = (page: Page, example = 'Collection') => {
  const region = page.getByRole('region', { name: example, exact: true });
  const sheet = page.getByRole('dialog');
  return {
    sheet,
    chip: (name: string) => region.getByRole('button', { name, exact: true }),
    reset: region.getByRole('button', { name: 'Clear' }),
    result: () => region.getByRole('status').textContent(),
    tab: (name: string) => sheet.getByRole('tab', { name }).click(),
    press: (name: string) => sheet.getByRole('button', { name, exact: true }).first().click(),
    member: (name: string) => sheet.getByRole('checkbox', { name }),
    apply: async () => {
      await sheet.getByRole('button', { name: 'Apply' }).click();
      await sheet.waitFor({ state: 'detached' });
    },
  };
};

test('choices filter the grid once they are applied, and go one by one or all at once', async ({
  page,
  open,
  sandbox,
}) => {
  await open(PAGE);
  const filter = partsOf(page);
  await expect.poll(filter.result).toBe('Collections: 43');

  await filter.chip('Artist').click();
  await filter.member('Ilvane').click();
  await filter.member('Yorune').click();
  await filter.tab('Season');
  await filter.press('Mirage');
  await filter.press('Aurora');
  await filter.press('01');
  await filter.press('Ilvane');
  await filter.apply();
  await filter.chip('Yorune').waitFor();
  await filter.chip('Aurora01').waitFor();
  const [last] = (await sandbox.requests(CARDS)).slice(-1);
  expect(last?.query).toMatchObject({ 'memberIds[]': '15', 'season[]': 'Aurora01' });
  await expect.poll(filter.result).not.toBe('Collections: 43');

  // What was not applied is dropped, and Clear alone changes nothing on the grid.
  await filter.chip('Yorune').click();
  await filter.press('Clear');
  await expect.poll(() => filter.member('Yorune').getAttribute('aria-checked')).toBe('false');
  await page.keyboard.press('Escape');
  await filter.sheet.waitFor({ state: 'detached' });
  await filter.chip('Yorune').click();
  expect(await filter.member('Yorune').getAttribute('aria-checked')).toBe('true');
  await page.keyboard.press('Escape');
  await filter.sheet.waitFor({ state: 'detached' });

  await filter.reset.click();
  await expect.poll(filter.result).toBe('Collections: 43');
  expect(await filter.reset.count()).toBe(0);

  const opened = [{ event: 'VIEW_DETAIL_FILTER' }, { event: 'CLICK_FILTER', type: 'member' }];
  await expect
    .poll(() => sandbox.logged(/FILTER/))
    .toMatchObject(
      [
        ...opened,
        { event: 'CLICK_FILTER', type: 'season' },
        { event: 'CLICK_FILTER_CTA', member: ['Yorune'], season: ['Aurora01'] },
        { event: 'CLICK_FILTER_CLOSE' },
        ...opened,
        { event: 'CLICK_FILTER_RESET' },
        { event: 'CLICK_FILTER_CLOSE' },
        ...opened,
        { event: 'CLICK_FILTER_CLOSE' },
        { event: 'CLICK_FILTER_RESET' },
      ].map((event) => ({ ...event, from: 'gallery' })),
    );
});

test('the sheet leaves before the cards are there, and another artist begins without filters', async ({
  page,
  open,
  sandbox,
}) => {
  await open(PAGE);
  const filter = partsOf(page);
  await filter.chip('ondrel').click();
  await filter.chip('Vossel number').click();
  await filter.chip('Artist').click();
  await filter.member('Caswen').click();
  await sandbox.fault({ path: CARDS, hang: true });
  await filter.apply();
  await filter.chip('Caswen').waitFor();

  expect(await filter.result()).toBe('Reading …');

  await sandbox.endFaults();
  await filter.chip('pyxane').click();
  await expect.poll(filter.result).toBe('Collections: 0');
  expect(await filter.reset.count()).toBe(0);
  const asked = (await sandbox.requests(CARDS)).filter(({ query }) => query['memberIds[]']);
  expect(asked.map(({ query }) => query.artistId)).toEqual(['ondrel']);
});
