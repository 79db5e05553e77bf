/*
 * Opens the choice of cards with a recipient already given, and sends from there. One attempt is
 * refused by the relay and the next succeeds, so the number of copies left tells which of them
 * took a card. At last a link to another artist interrupts a choice that is about to be confirmed.
 */
import { walletOf } from '../../sandbox/chain/accounts';
import { expect, test } from '../harness';

const SUMMARIES = '/bff/v3/vossel-summaries';
const recipient = { toAddress: walletOf('mosslamp@tavio.test').address, nickname: 'mosslamp' };

test('a fan chooses a card for somebody whose profile they came from', async ({
  page,
  open,
  sandbox,
}) => {
  const openChoice = () =>
    page.evaluate(
      (params) => window.phone.open('ActivitySendCollectionSelectScreen', params),
      recipient,
    );
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const send = page.getByRole('button', { name: 'Send', exact: true });
  const home = page.getByRole('tab', { name: 'Home' });
  const copies = page.getByRole('button', { name: /^#/ });
  await open({ as: 'fan@tavio.test' });

  await openChoice();
  const single = button('Tovelle 104P');
  await single.tap();
  await expect.poll(() => send.isEnabled()).toBe(true);
  // A second tap takes the choice back, and Send is disabled again.
  await single.tap();
  await expect.poll(() => send.isEnabled()).toBe(false);
  // Pinned cards can't be sent.
  expect(await page.getByRole('button', { name: 'Ilvane 301D' }).count()).toBe(0);

  await button('Senoa 102D').tap();
  await expect.poll(() => copies.count()).toBe(3);
  // Two quick presses have to leave a copy chosen, as Send is tapped next.
  await copies.first().dblclick();
  await send.tap();
  await sandbox.fault({ path: '/bff/v3/json-rpc/abstract', status: 400 });
  // Counted before Confirm, so that a later rise shows the collection being read again after the
  // failure.
  const { length } = await sandbox.requests(SUMMARIES);
  await button('Confirm').tap();
  await page.getByText("There's a problem for a while").waitFor();
  // The card may be gone all the same.
  await expect.poll(async () => (await sandbox.requests(SUMMARIES)).length).toBeGreaterThan(length);
  await button('Refresh').tap();
  await home.waitFor();
  await sandbox.endFaults();

  await openChoice();
  await button('Senoa 102D').tap();
  await copies.first().tap();
  await send.tap();
  await button('Confirm').tap();
  await page.getByText('Vossel has been sent\nto mosslamp').waitFor();
  await button('Confirm').tap();
  await home.waitFor();
  await openChoice();
  await button('Senoa 102D').tap();
  // Three copies less the one sent: the refused attempt has taken none.
  await expect.poll(() => copies.count()).toBe(2);
  // The arrays have to be equally long, so the refused attempt must not have logged a completion.
  await expect
    .poll(() => sandbox.logged('VIEW_SEND_COMPLETE'))
    .toMatchObject([{ type: 'user', vossel_member: 'Senoa' }]);

  // Among another artist's cards, the fan would not see what they send.
  await page.keyboard.press('Escape');
  await single.tap();
  await send.tap();
  await button('Confirm').waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://ondrel/news/feeds'));
  await page.getByRole('article').getByText('Harbour at six').waitFor();
  await page.keyboard.press('Escape');
  await button(/^Caswen/).waitFor();
  // Back at the choice, nothing is chosen any more and the open confirmation is gone.
  expect(await send.isEnabled()).toBe(false);
  expect(await page.getByRole('dialog').count()).toBe(0);
});
