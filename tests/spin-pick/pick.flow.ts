/*
 * Plays the choice of one card out of sixteen in the browser, from the notice of a waiting round
 * to the next spin. Most tests open the app as the same fan on a link, let openPick follow the
 * notice, and let pick choose and confirm a position. The sandbox decides how the round ends and
 * disturbs the request that completes it. What the fan sees is then checked against the recorded
 * requests and logged events.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';

const COMPLETE = '/bff/v3/spin/complete';
const TICKETS = '/bff/v3/spin/tickets/ondrel';

/**
 * Positions count from 0 and labels from 1, so position 5 is the radio named "6". The exact match
 * keeps "1" from also finding "10" to "16".
 */
const card = (page: Page, position: number) =>
  page.getByRole('radio', { name: String(position + 1), exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name });

/** Opens the card pick of the round that waits for this fan. */
async function openPick(page: Page) {
  await button(page, 'A Spin is in progress!').click();
}

async function pick(page: Page, position: number) {
  await card(page, position).click();
  await button(page, 'Select').click();
}

const countReads = async (sandbox: TestSandbox) => (await sandbox.requests(TICKETS)).length;

test('a fan picks a card, sees it revealed, and then what the others were', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.control('POST', 'spin', { outcome: 'Special' });
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/news' });
  await openPick(page);
  await card(page, 5).click();
  // The second click on the same card takes the choice back, which is why "Select" has to be
  // disabled afterwards.
  await card(page, 5).click();
  expect(await button(page, 'Select').isDisabled()).toBe(true);
  // Going back must not leave the page while a pick is due: the next line still finds the cards.
  await page.evaluate(() => window.phone.back());
  await pick(page, 6);

  await expect.poll(() => button(page, 'Done').isEnabled()).toBe(true);
  await page.getByText('Spin was successful!').waitFor();
  await page.evaluate(() => window.phone.back());
  await button(page, 'Reveal unchosen Vossels').click();
  await page.getByText('Spin Result').waitFor();
  await page.getByText('Get', { exact: true }).waitFor();
  // The result of the others is left twice, once by the phone's back and once by the button, so
  // the log below holds its pair of events twice.
  await page.evaluate(() => window.phone.back());
  await button(page, 'Reveal unchosen Vossels').click();
  await button(page, 'Back').click();

  // Counted before "Done" is pressed, so that a higher number proves the tickets were read anew
  // and not taken from an earlier answer.
  const reads = await countReads(sandbox);
  await button(page, 'Done').click();
  await expect.poll(() => countReads(sandbox)).toBeGreaterThan(reads);
  await page.getByText('Select an Vossel you want to Spin').waitFor();
  expect(await sandbox.requests(COMPLETE)).toHaveLength(1);

  const other = 'VIEW_SPIN_VOSSEL_NOT_SELECT_RESULT';
  // The array has to match in length and order, so an event too many fails as well. The numbers
  // are positions from 0, and the two clicks on 5 are the choice and its withdrawal.
  await expect
    .poll(() => sandbox.logged(/SPIN_VOSSEL_(NOT_)?SELECT/))
    .toMatchObject([
      { event: 'VIEW_SPIN_VOSSEL_SELECT_LIST' },
      { event: 'CLICK_SPIN_VOSSEL_SELECT_LIST', vosselNum: 5 },
      { event: 'CLICK_SPIN_VOSSEL_SELECT_LIST', vosselNum: 5 },
      { event: 'CLICK_SPIN_VOSSEL_SELECT_LIST', vosselNum: 6 },
      { event: 'CLICK_SPIN_VOSSEL_SELECT_LIST_CONFIRM_CTA', vosselNum: 6 },
      { event: 'VIEW_SPIN_VOSSEL_SELECT_RESULT', type: 'success' },
      { event: 'CLICK_SPIN_VOSSEL_NOT_SELECT', type: 'success' },
      { event: other },
      { event: 'CLICK_SPIN_VOSSEL_NOT_SELECT', type: 'success' },
      { event: other },
      { event: 'CLICK_SPIN_VOSSEL_SELECT_RESULT_CTA', type: 'success' },
    ]);
});

test('neither a missing film nor one that stalls keeps the fan from their card', async ({
  page,
  open,
  sandbox,
}) => {
  await page.route('**/assets/spin-head.mp4', (route) => route.abort());
  // A handler that neither answers nor aborts leaves the request open, which is the film that
  // stalls. The abort above is the one that is missing.
  await page.route('**/assets/spin-tail.mp4', () => undefined);
  await sandbox.control('POST', 'spin', { outcome: 'Fail' });
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/news' });
  await openPick(page);
  await page.getByRole('alert').getByRole('button').click();
  await pick(page, 0);
  await page.getByText('Spin failed').waitFor();

  // The button waits with the show for the film that stalls.
  await button(page, 'Reveal unchosen Vossels').click();
  await button(page, 'Try again').click();
  // Nothing leads back from the next spin until its page has loaded.
  await page.getByText('Select an Vossel you want to Spin').waitFor();
  await page.evaluate(() => window.phone.back());
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('a fan who misses the answer to their pick goes on to the next spin', async ({
  page,
  open,
  sandbox,
}) => {
  // The server carries out this pick and just its answer is lost. The app's second request is
  // therefore the one that learns of it, and the count of two below includes both.
  await sandbox.fault({ path: COMPLETE, exact: true, lose: true, times: 1 });
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/news' });
  await openPick(page);
  await pick(page, 15);
  await expect.poll(() => sandbox.requests(COMPLETE)).toHaveLength(2);
  await card(page, 15).waitFor({ state: 'detached' });
  await page.getByText('Select an Vossel you want to Spin').waitFor();
  await page.evaluate(() => window.phone.back());
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});

test('a fan who leaves before the answer to their pick is not called back to it', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: 'fan@tavio.test', link: 'tavio://ondrel/news' });
  await openPick(page);
  // Three seconds leave time to open another page while the answer is still out.
  await sandbox.fault({ path: COMPLETE, delayMs: 3000 });
  await pick(page, 0);
  await expect.poll(() => sandbox.requests(COMPLETE)).toHaveLength(1);
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/collect'));
  const call = page.getByText('A Spin is in progress!').last();
  await call.waitFor();
  // The notice shows as long as the round is unanswered and has to vanish by itself once the late
  // answer is in.
  await call.waitFor({ state: 'detached' });
});
