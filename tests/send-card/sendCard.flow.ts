/*
 * Sends cards through the search for a recipient and checks both ends: what the sender is shown,
 * and what the sandbox has been asked and has logged. The later tests hold back the relay's
 * answer, move the fan elsewhere by a link, or let a search fail. Counts of requests are taken
 * before the step they are to measure.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';
import { giveCard, openCard } from '../card-detail/cards';

const FAN = 'fan@tavio.test';
const COLLECT = 'tavio://vellora/collect';
const SUMMARIES = '/bff/v3/vossel-summaries';
const SEARCH = '/bff/v3/users/search';

const field = (page: Page) => page.getByRole('textbox');
const person = (page: Page, name: string) => page.getByRole('checkbox', { name });
const checked = (page: Page) => page.getByRole('button', { name: 'I checked the recipient!' });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();
const shows = (page: Page, text: string) => page.getByText(text).waitFor();
const isSentTo = (page: Page, name: string) => shows(page, `Vossel has been sent\nto ${name}`);
const back = (page: Page) => page.evaluate(() => window.phone.back());

/** Opens the search for whoever gets a new card. */
async function beginToSend(page: Page, sandbox: TestSandbox) {
  // The card is given first and then opened, so each call sends one of its own and leaves the
  // fan's other cards alone.
  const { send } = await openCard(page, await giveCard(sandbox, {}));
  await send.tap();
  await field(page).waitFor();
}

test('a card leaves one collection for another', async ({ page, open, sandbox }) => {
  const card = page.getByRole('button', { name: 'Ilvane 104P' });
  await open({ as: FAN, link: COLLECT });
  await shows(page, '43 types');
  await card.first().tap();
  await press(page, 'Send');
  // The field has the focus by itself; the keys below are typed without a tap.
  await expect.poll(() => field(page).evaluate((one) => one === document.activeElement)).toBe(true);

  // The space and the exclamation mark are dropped, which leaves 'tid'. Nothing is searched for in
  // the 700 ms that follow; the 'e' makes it 'tide', and that is the one request expected below.
  await field(page).pressSequentially('ti d!');
  await page.waitForTimeout(700);
  await field(page).pressSequentially('e');
  await person(page, 'tidepool77').tap();
  expect(await field(page).inputValue()).toBe('tide');
  expect((await sandbox.requests(SEARCH)).map(({ query }) => query.nickname)).toEqual(['tide']);

  // Whoever types on has nobody chosen, and a choice from the old results goes with them.
  await field(page).fill('tidek');
  expect(await checked(page).isEnabled()).toBe(false);
  await person(page, 'tidepool77').tap();
  // Waits until the results for 'tidek' have replaced the old ones; only then can the choice made
  // among those be seen to have gone.
  await person(page, 'tidepool77').waitFor({ state: 'hidden' });
  expect(await checked(page).isEnabled()).toBe(false);

  await person(page, 'tidekeeper').tap();
  await checked(page).tap();
  await shows(page, 'Once sent, it cannot be canceled');
  await back(page);
  // Cancel has to be there still after the step back. The cancelled round counts as a press of its
  // own, so the log below has the CTA twice for 104P.
  await press(page, 'Cancel');
  await checked(page).tap();
  await page.getByRole('checkbox', { name: 'Do not show again' }).tap();
  await press(page, 'Confirm');
  await isSentTo(page, 'tidekeeper');
  await shows(page, 'Ilvane 104P has been sent');
  await back(page);
  await press(page, 'Confirm');
  // It was the only card of its type, so 43 types become 42.
  await shows(page, '42 types');
  expect(await card.count()).toBe(0);

  // The fan isn't asked again, and a burst of presses sends once.
  await beginToSend(page, sandbox);
  await field(page).fill('mosslamp');
  await person(page, 'mosslamp').tap();
  await checked(page).dblclick();
  await isSentTo(page, 'mosslamp');
  // The pairs become objects with the event and the collection number. For 101D a single CTA is
  // expected in spite of the double click.
  await expect
    .poll(() => sandbox.logged(/RECIPIENT|SEND_COMPLETE/))
    .toMatchObject(
      [
        ['VIEW_RECIPIENT', '104P'],
        ['CLICK_RECIPIENT_CTA', '104P'],
        ['CLICK_RECIPIENT_CTA', '104P'],
        ['VIEW_SEND_COMPLETE', '104P'],
        ['VIEW_RECIPIENT', '101D'],
        ['CLICK_RECIPIENT_CTA', '101D'],
        ['VIEW_SEND_COMPLETE', '101D'],
      ].map(([event, vossel_collectionNo]) => ({ event, vossel_collectionNo })),
    );

  // The recipient signs in and finds the card in their own collection.
  await open({ as: 'tidekeeper@tavio.test', link: COLLECT });
  await card.first().waitFor();
});

test('a card whose way is hard to follow is reported where the fan sent it', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: COLLECT });
  await shows(page, '43 types');
  await beginToSend(page, sandbox);
  await field(page).fill('mosslamp');
  await person(page, 'mosslamp').tap();

  let deliver = () => {};
  // The promise's executor runs at once, so deliver is the real resolve function before any
  // request is held. The test thereby decides when the relay goes on.
  const delivered = new Promise<void>((resolve) => (deliver = resolve));
  await page.route('**/bff/v3/json-rpc/abstract', async (route) => {
    // Other calls go over the same path and have to pass, or the app could not prepare the
    // transaction; just the one that sends it is held.
    if (!route.request().postData()?.includes('"eth_sendRawTransaction"')) return route.continue();
    await delivered;
    // The relay sends the card on, and its answer gets lost.
    await route.fetch();
    return route.abort();
  });
  await checked(page).tap();
  await press(page, 'Confirm');
  const cover = page.getByRole('progressbar').getByText('mosslamp');
  await cover.waitFor();
  // Going back must not leave the cover while the card is on its way. The 300 ms give a wrong move
  // time to show.
  await back(page);
  await page.waitForTimeout(300);
  expect(await cover.isVisible()).toBe(true);

  // A pressed notification leads elsewhere meanwhile.
  await page.evaluate(() => window.phone.openLink('tavio://vellora/news/feeds'));
  await page.getByRole('article').getByText('Soundcheck is done').waitFor();
  expect(await cover.isVisible()).toBe(false);
  const { length } = await sandbox.requests(SUMMARIES);
  deliver();
  // The rise tells that the app has followed up the lost answer. The result must not appear over
  // the article, but wait on the screen where the card was sent.
  await expect.poll(async () => (await sandbox.requests(SUMMARIES)).length).toBeGreaterThan(length);
  expect(await page.getByText('Vossel has been sent').count()).toBe(0);
  await back(page);
  await isSentTo(page, 'mosslamp');
});

test('a fan whom a link has led to another tab meanwhile hears that the card is sent', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN, link: COLLECT });
  await beginToSend(page, sandbox);
  await field(page).fill('mosslamp');
  await person(page, 'mosslamp').tap();
  await checked(page).tap();
  // Holds the relay call until the Home tab is visible, that is, until the link has been followed.
  // It has to be in place before Confirm, or the call could slip through.
  await page.route('**/bff/v3/json-rpc/abstract', async (route) => {
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await route.continue();
  });
  await press(page, 'Confirm');
  await page.getByRole('progressbar').getByText('mosslamp').waitFor();
  await page.evaluate(() => window.phone.openLink('tavio://vellora/news'));
  await isSentTo(page, 'mosslamp');
  expect(await page.getByRole('tab', { name: 'Home' }).isVisible()).toBe(true);
});

test('a failed search leaves the typed name, and the next key searches again', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: FAN });
  await beginToSend(page, sandbox);
  // Just the first search is refused; later ones are answered.
  await sandbox.fault({ path: SEARCH, status: 400, times: 1 });
  await field(page).pressSequentially('moss');
  await expect.poll(() => sandbox.requests(SEARCH)).toHaveLength(1);
  await page.waitForTimeout(300);
  // Backspace and 's' bring back the same 'moss' that has failed, so the failure must not be kept
  // as the result for that name.
  await page.keyboard.press('Backspace');
  await page.keyboard.press('s');
  await person(page, 'mosslamp').waitFor();

  await field(page).fill('nobodyatall');
  await shows(page, 'No results found');
});
