/*
 * Opens an artist's grid tab in a browser and checks its list, its choice of season, the
 * introduction to the unit grid and the requests it sends. A season picked in the panel is only a
 * draft: Apply puts it to use, and Escape drops it.
 */
import { expect, test } from '../harness';
import { pull } from '../harness/pull';

const SEASONS = '/bff/v4/seasons';
const EDITIONS = '/bff/v4/editions';
const COUNT = '/bff/v4/grids/status';
const onGrids = { as: 'fan@tavio.test', link: 'tavio://vellora/grid' };

test('a fan sees what is new, and turns to another season only by applying it', async ({
  page,
  open,
}) => {
  await open(onGrids);
  const rows = page.getByRole('button', { name: /slots/ });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  // `allTextContents` does not wait, so the rows must be there before it is read.
  await rows.first().waitFor();
  expect(await rows.allTextContents()).toEqual([
    'First LightNew4 slots · 0 Special Vossel Collected',
    'Full Mirage8 slots · 0 Special Vossel Collected',
    'Two of Us4 slots · 0 Special Vossel Collected',
  ]);

  await button('Mirage01').click();
  await button('Aurora').click();
  await button('Apply').click();
  await page.getByText('1 Special Vossel Collected').waitFor();
  expect(await rows.count()).toBe(1);

  // Picks 01 and leaves without applying it. The list keeps its one row, and the panel, when
  // opened again, has 02 pressed as before.
  await button('Aurora02').click();
  await button('01').click();
  await page.keyboard.press('Escape');
  await button('Apply').waitFor({ state: 'detached' });
  expect(await rows.count()).toBe(1);
  await button('Aurora02').click();
  expect(await button('02').getAttribute('aria-pressed')).toBe('true');
  await button('01').click();
  await button('Apply').click();
  await page.getByText('There are no open Grids.').waitFor();
  await page.getByText('1 Grids').waitFor();

  // Another artist's challenge comes first.
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/grid'));
  await button('Start').waitFor();
  await button('Grid').click();
  await page.getByText('0 Unit Vossel Collected').waitFor();
});

test('the unit grid is introduced until the fan asks not to see it again', async ({
  page,
  open,
  sandbox,
}) => {
  await open(onGrids);
  const unitGrid = page.getByRole('button', { name: 'Two of Us' });
  // A locator is resolved anew at each use, so this means the last Start button on the page at
  // that moment.
  const start = page.getByRole('button', { name: 'Start', exact: true }).last();
  await unitGrid.click();
  await start.click();
  await start.waitFor({ state: 'hidden' });
  // Goes back from the grid to the introduction, which still lies beneath it and offers not to be
  // shown again.
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Do not show again' }).click();
  await start.waitFor({ state: 'hidden' });

  // The introduction has gone from below the grid.
  await page.keyboard.press('Escape');
  await unitGrid.click();
  // The tab gives way at once this time, with no Start to press in between.
  await unitGrid.waitFor({ state: 'hidden' });
  await expect.poll(() => sandbox.logged('CLICK_GRID_EDITION')).toHaveLength(2);
  // The introduction was seen on the first click and again on the way back. The second click adds
  // no view.
  expect(await sandbox.logged('VIEW_ONBOARDING')).toMatchObject([
    { page: 'unit_grid' },
    { page: 'unit_grid' },
  ]);
});

test('the tab reads everything at once, and is pulled for news', async ({
  page,
  open,
  sandbox,
}) => {
  const asked = async (path: string) => (await sandbox.requests(path)).length;
  // While the seasons are held back for three seconds, the editions and the count must already be
  // asked for.
  await sandbox.fault({ path: SEASONS, delayMs: 3000, times: 1 });
  await open(onGrids);
  await expect.poll(() => asked(EDITIONS)).toBe(1);
  await expect.poll(() => asked(COUNT)).toBe(1);

  await page.getByText('First Light').waitFor();
  // Counted afresh, so that the pull is measured against whatever reads came before it.
  const before = await asked(EDITIONS);
  await pull(page);
  await expect.poll(() => asked(EDITIONS)).toBe(before + 1);
  // One read on opening and one for the pull.
  await expect.poll(() => asked(SEASONS)).toBe(2);
});
