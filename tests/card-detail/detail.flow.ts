/*
 * Drives the card detail in a browser page, with a sandbox that hands out the cards, makes
 * requests fail and keeps the requests and logged events for reading back. The first test follows
 * band, turning and sending, the second compares the ways of leaving, the third has a failing grid
 * and a card of another owner. Details are opened by link or by `openCard`, and events are
 * compared in the order of the clicks, so a step moved in a test changes what it must expect.
 */
import { expect, test } from '../harness';
import { finishOnboarding } from '../tabs/onboardedFan';
import { giveCard, isOn, openCard } from './cards';

test('a card shows its band and turns, and can be sent unless something binds it', async ({
  page,
  open,
  sandbox,
}) => {
  const collectionId = 'ondrel-harbor01-tevrin-101d';
  const bound = await giveCard(sandbox, { collectionId, boundBy: 'used-for-grid' });
  // The card of another artist than the selected one.
  await open({
    as: 'fan@tavio.test',
    link: `tavio://vellora/collect/detail?vosselTokenId=${bound}`,
  });
  await page.getByRole('button', { name: 'Close' }).click();
  const band = page.getByRole('button', { name: 'Vossel number' });
  await band.click();
  // `isOn` gives a function fit for `expect.poll`; called at once like this, it reads
  // `aria-pressed` a single time, without retries.
  expect(await isOn(band)()).toBe(true);
  await band.click();
  // What turns lies around the picture.
  await page.getByRole('img', { name: 'Tevrin 101D' }).click({ force: true });
  await expect
    .poll(() => sandbox.logged('CLICK_VOSSEL_FLIP'))
    .toMatchObject([{ type: 'click', vossel_member: 'Tevrin' }]);
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByText('This Vossel is used for Grid.').waitFor();

  const free = await giveCard(sandbox, { collectionId: 'ondrel-harbor01-tevrin-102d' });
  const { send } = await openCard(page, free);
  await send.click();
  await send.waitFor({ state: 'hidden' });

  // One pattern gathers band and send events into a single list, so their order counts and a fifth
  // event would fail. The bound card gives `sendable: false`, the free one `sendable: true`.
  await expect
    .poll(() => sandbox.logged(/CLICK_(BAND|SEND)/))
    .toMatchObject([
      { event: 'CLICK_BAND', status: 'on' },
      { event: 'CLICK_BAND', status: 'off' },
      { event: 'CLICK_SEND', sendable: false, vossel_member: 'Tevrin' },
      { event: 'CLICK_SEND', sendable: true, vossel_collectionNo: '102D' },
    ]);
});

test('only the app bar’s way back asks for marketing consent', async ({ page, open, sandbox }) => {
  await open({ as: 'new@tavio.test' });
  await finishOnboarding(page);
  await page.getByText('Be the first to hear').waitFor();
  await page.keyboard.press('Escape');
  const home = page.getByRole('tab', { name: 'Home' });
  await home.waitFor();
  const tokenId = await giveCard(sandbox, { to: 'new@tavio.test' });

  await openCard(page, tokenId);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.keyboard.press('Escape');
  await home.waitFor();

  const { back } = await openCard(page, tokenId);
  await back.click();
  await page.getByRole('button', { name: 'Close' }).click();
  await home.waitFor();
  // The third visit leaves by the same button as the second, but expects Home with no "Close" to
  // press in between: the question comes once.
  await (await openCard(page, tokenId)).back.click();
  await home.waitFor();
});

test('a card stays when its grid can’t be read, and somebody else’s card is not shown', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: '/bff/v4/grids', status: 400 });
  const own = await giveCard(sandbox, { collectionId: 'vellora-aurora01-yorune-101d' });
  const foreign = await giveCard(sandbox, { to: 'collector@tavio.test' });
  await open({ as: 'fan@tavio.test', link: `tavio://collect/detail?vosselTokenId=${own}` });
  await page.getByRole('img', { name: 'Yorune 101D' }).waitFor();
  // Failed requests are recorded too, so a length of 1 shows that the grid was asked for and the
  // 400 not yet followed by another try.
  await expect.poll(() => sandbox.requests('/bff/v4/grids')).toHaveLength(1);
  await page.getByRole('button', { name: 'Send' }).waitFor();

  // A list that still has a card which is gone is read again.
  const copies = { collectionId: 'vellora-aurora01-yorune-101d' };
  await page.evaluate((list) => window.phone.open('VosselsInCollectionScreen', list), copies);
  await page.getByText('1 item').waitFor();
  const lists = async () => (await sandbox.requests('/bff/v3/vossel-summaries')).length;
  // Counted before the foreign card is opened, so that a higher number afterwards comes from a new
  // read.
  const before = await lists();
  await page.evaluate((tokenId) => window.phone.open('Detail', { tokenId }), foreign);
  await page.getByRole('alert').waitFor();
  await expect.poll(lists).toBeGreaterThan(before);
  expect(await page.getByRole('img').count()).toBe(0);
});
