/*
 * Plays the unit grid, which combines two cards each of two members, from the choice of cards to
 * the result and a new beginning. Helpers open the grid from Home and fill its slots one by one;
 * the tests then check what the page shows, and the first also which POST requests and events
 * reached the sandbox. The cases include a double press, lost answers, a film that fails to load,
 * refused cards and a visit to another artist.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const GRIDS = '/bff/v4/grids';
const FILM = '/assets/unit-grid-result.mp4';
const edition = { editionId: 13 };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openGrid(page: Page) {
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  // The edition is handed over as an argument because the function runs in the page, where this
  // module's constants don't exist.
  await page.evaluate((params) => window.phone.open('UnitGridScreen', params), edition);
}

/** Chooses a card, and waits until it lies in its slot. */
async function choose(page: Page, card: string) {
  // The anchor keeps "Remove Mireth 201D" from matching as well, which a plain string would find
  // too.
  await button(page, new RegExp(`^${card}`)).click();
  await button(page, `Remove ${card}`).waitFor();
}

async function choosePairs(page: Page) {
  for (const card of ['Mireth 201D', 'Tovelle 201D', 'Mireth 202D', 'Tovelle 202D']) {
    await choose(page, card);
  }
}

/**
 * The sandbox filters by the start of a path and this by its end, so "complete" doesn't count
 * calls to claim-reward.
 */
const posts = async (sandbox: TestSandbox, path: string) =>
  (await sandbox.requests(GRIDS)).filter((one) => one.method === 'POST' && one.path.endsWith(path));

test('a fan combines two pairs, sees the card of both members and begins again', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test' });
  await openGrid(page);
  await page.getByText('Member 1 & Member 2').waitFor();
  await choose(page, 'Ilvane 201D');
  await button(page, 'Remove Ilvane 201D').click();
  await choosePairs(page);
  await page.getByText('Mireth & Tovelle').waitFor();

  await button(page, 'Combine').click();
  await page.getByRole('checkbox').click();
  await sandbox.fault({ path: `${GRIDS}/claim-reward`, delayMs: 1500 });
  // Both clicks together may lead to one claim only. Its delay of 1.5 s keeps it under way while
  // back is pressed.
  await button(page, 'Confirm').dblclick();
  await expect.poll(() => posts(sandbox, 'claim-reward')).toHaveLength(1);
  await page.evaluate(() => window.phone.back());

  await page.getByText('Mirage01 Unit Grid Complete').waitFor({ state: 'attached' });
  // The result is in the DOM already, hence "attached" above, but its button can't be used yet.
  // After the next press of back, `click` waits until it is enabled.
  expect(await button(page, 'Do over!').isDisabled()).toBe(true);
  await page.evaluate(() => window.phone.back());
  await button(page, 'Do over!').click();
  await page.getByText('Member 1 & Member 2').waitFor();
  expect(await posts(sandbox, 'complete')).toHaveLength(1);
  // Ilvane's card was taken out before combining and is still on offer, while Mireth's has been
  // used up.
  await button(page, /^Ilvane 201D/).waitFor();
  expect(await button(page, /^Mireth 201D/).count()).toBe(0);
  await page.evaluate(() => window.phone.back());
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  await expect
    .poll(() => sandbox.logged(/GRID_(DETAIL|CTA|COMPLETE|RETRY)/))
    .toMatchObject([
      { event: 'VIEW_GRID_DETAIL', type: 'unit', isEmpty: false },
      { event: 'CLICK_GRID_CTA', member: 'Mireth, Tovelle' },
      {
        event: 'VIEW_GRID_COMPLETE_SHARE',
        member: 'Mireth, Tovelle',
        season: 'Mirage01',
        edition: edition.editionId,
      },
      { event: 'CLICK_GRID_RETRY_CTA' },
      { event: 'VIEW_GRID_DETAIL' },
    ]);
});

test('cards whose answers got lost are rewarded, and a missing film holds nobody up', async ({
  page,
  open,
  sandbox,
}) => {
  await page.route(`**${FILM}`, (route) => route.abort());
  await open({ as: 'fan@tavio.test' });
  await openGrid(page);
  await choosePairs(page);
  // Without `times` this holds for every POST to the grids until `endFaults`; reading them is not
  // disturbed. The faults end before the retry is pressed, so that its answers arrive.
  await sandbox.fault({ path: GRIDS, method: 'POST', lose: true });
  await button(page, 'Combine').click();
  await button(page, 'Confirm').click();
  const retry = page.getByRole('alert').getByRole('button');
  await retry.waitFor();
  await sandbox.endFaults();

  await retry.click();
  await page.getByText('Mirage01 Unit Grid Complete').waitFor();
  await button(page, 'Do over!').click();
  await page.getByText('Member 1 & Member 2').waitFor();
});

test('a card that fits nowhere is refused, and the grid goes on', async ({ page, open }) => {
  await open({ as: 'fan@tavio.test' });
  await openGrid(page);
  await button(page, /^Mireth 201D/).dblclick();
  await button(page, 'Remove Mireth 201D').waitFor();
  const refusal = page.getByText('This Vossel is already selected');
  // The second click of a double click must not count as choosing the card again; a separate press
  // later does and is refused.
  expect(await refusal.count()).toBe(0);
  await button(page, /^Mireth 201D/).click();
  await refusal.waitFor();
  await choose(page, 'Tovelle 201D');
  await button(page, /^Ilvane 201D/).click();
  await page.getByText('This Vossel cannot be combined.').waitFor();
  // Mireth and Tovelle fill two slots, and the refused Ilvane, a third member, must not have added
  // or displaced one.
  expect(await button(page, /^Remove/).count()).toBe(2);
});

test('the chosen cards stay while a link shows another artist', async ({ page, open }) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://vellora' });
  await openGrid(page);
  await choose(page, 'Ilvane 201D');
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/shop'));
  await page.getByRole('heading', { name: 'Shop' }).waitFor();
  await page.evaluate(() => window.phone.back());
  await page.getByRole('heading', { name: 'Shop' }).waitFor({ state: 'detached' });
  // A shorter limit than the page's default of 30 s: the card should still lie in its slot, not
  // come back after a long wait.
  await button(page, 'Remove Ilvane 201D').click({ timeout: 5000 });
});
