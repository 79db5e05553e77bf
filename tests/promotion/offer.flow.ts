/*
 * Plays the membership offer from end to end: the page with its countdown, the payment, the
 * joining of the member's channel and the Room that follows. The tests steer the sandbox's billing
 * with hold, pay and refuse, and put faults on single paths, so that a step can be stopped or made
 * to fail. They then compare what the screen shows with the buyer's payments and with the requests
 * to join the channel.
 */
import type { Page } from 'playwright-core';
import type { Payment } from '../../sandbox/world/store';
import { expect, test, type OpenOptions, type TestSandbox } from '../harness';

/** They have bought a card of Mireth an hour ago. */
const BUYER = 'offer@tavio.test';
const OFFER = { as: BUYER, link: 'tavio://live/membership/promotion' } satisfies OpenOptions;
const CONNECT = '/bff/v3/channels/connect';
const HOUR = 60 * 60 * 1000;

const subscribe = (page: Page) => page.getByRole('button', { name: 'Subscribe', exact: true });
const countdown = (page: Page) => page.getByRole('timer');
const room = (page: Page) => page.getByRole('tab', { name: 'Room', selected: true });

/**
 * Reads the billing of the whole sandbox and keeps this buyer's payments, each as one text such as
 * 'vellora.monthly.1 waiting', with the product first and the state after it.
 */
async function payments({ control }: TestSandbox) {
  const all = await control<Payment[]>('GET', 'billing');
  return all
    .filter(({ account }) => account === BUYER)
    .map(({ productId, state }) => `${productId} ${state}`);
}

test('a buyer is reminded of the offer, takes it once, and is in the member’s channel', async ({
  page,
  open,
  sandbox,
}) => {
  await open({ as: BUYER, link: 'tavio://live/membership' });
  const reminder = page.getByRole('dialog', { name: 'Mireth Membership Discount' });
  await reminder.getByRole('timer').waitFor();
  await reminder.getByRole('button', { name: 'Get Membership Discount' }).tap();

  await page.getByText('₩2,450').waitFor();
  // Two quick presses must still end in the single payment and the single joining that are checked
  // below.
  await subscribe(page).dblclick();
  await page.getByText('Membership subscription complete!').waitFor();
  await room(page).waitFor();
  expect(await payments(sandbox)).toEqual(['vellora.monthly.1 acknowledged']);
  expect(await sandbox.requests(CONNECT)).toMatchObject([{ status: 200 }]);
  // The log carries a price of 4900, not the ₩2,450 that the page shows.
  await expect
    .poll(() => sandbox.logged('COMPLETE_LIVE_MEMBERSHIP_PURCHASE'))
    .toMatchObject([{ from: 'first_discount', kind: 'first_discount', price: 4900, quantity: 1 }]);

  // There is one set of tabs, and nothing left above it.
  await page.keyboard.press('Escape');
  expect(await subscribe(page).count()).toBe(0);
});

test('the offer ends in front of the fan, and also while they pay, who then still get it', async ({
  page,
  open,
  sandbox,
}) => {
  await open(OFFER);
  // The card was bought an hour ago and just under 23 hours are left, so the offer runs for 24
  // hours from that purchase.
  await expect.poll(() => countdown(page).textContent()).toMatch(/ 22:59:\d\d$/);
  await sandbox.control('POST', 'billing', { hold: true });
  await subscribe(page).tap();
  await expect.poll(() => payments(sandbox)).toEqual(['vellora.monthly.1 waiting']);

  // Moves the page's clock and not yet the server's. Less than 23 hours were left, so the
  // countdown has to stop at zero, while the payment is still waiting.
  await page.clock.setFixedTime(Date.now() + 23 * HOUR);
  await expect.poll(() => countdown(page).textContent()).toContain('00:00:00');
  expect(await subscribe(page).isEnabled()).toBe(false);

  // The server doesn't know of the offer any more, and the app hears so.
  await sandbox.control('POST', 'clock', { advanceMs: 23 * HOUR });
  // The payment goes through only after the offer has ended on both clocks, so a joining with
  // status 200 proves that the purchase under way kept it.
  await sandbox.control('POST', 'billing', { pay: true });
  await page.getByText('Membership subscription complete!').waitFor();
  await room(page).waitFor();
  const [joined] = await sandbox.requests(CONNECT);
  expect(joined).toMatchObject({ status: 200 });
});

test('a page that opens while the fan pays stays, and behind it waits the Room', async ({
  page,
  open,
  sandbox,
}) => {
  await open(OFFER);
  await sandbox.control('POST', 'billing', { hold: true });
  await subscribe(page).tap();
  await expect.poll(() => payments(sandbox)).toEqual(['vellora.monthly.1 waiting']);
  await page.evaluate(() => window.phone.openLink('tavio://vellora/news/feeds'));
  const news = page.getByRole('article').getByText('Soundcheck is done');
  await news.waitFor();
  await expect.poll(() => page.getByRole('progressbar').count()).toBe(0);
  await sandbox.control('POST', 'billing', { pay: true });
  await page.getByText('Membership subscription complete!').waitFor();
  expect(await news.isVisible()).toBe(true);
  // Escape acts as the phone's back key: it takes the news away and must uncover the Room, not the
  // offer.
  await page.keyboard.press('Escape');
  await room(page).waitFor();
});

test('a fan who can’t join the channel hears so, after further tries, and is a member', async ({
  page,
  open,
  sandbox,
}) => {
  await sandbox.fault({ path: CONNECT, status: 503 });
  await open(OFFER);
  await subscribe(page).tap();
  await page.getByText('An error occurred while joining the channel').waitFor();
  await room(page).waitFor();
  // The first try and three more. The payment is acknowledged all the same, since it doesn't
  // depend on the channel.
  expect(await sandbox.requests(CONNECT)).toHaveLength(4);
  expect(await payments(sandbox)).toEqual(['vellora.monthly.1 acknowledged']);
});

test('who cancels keeps the offer', async ({ page, open, sandbox }) => {
  await open(OFFER);
  await sandbox.control('POST', 'billing', { refuse: 'E_USER_CANCELLED' });
  await subscribe(page).tap();
  await page.getByText('Subscription cancelled.').waitFor();
  await expect.poll(() => subscribe(page).isEnabled()).toBe(true);
  expect(await sandbox.requests(CONNECT)).toEqual([]);
});

test('without the store’s price nothing is sold', async ({ page, open, sandbox }) => {
  await sandbox.fault({ path: '/services/billing/fetch-subscriptions', status: 500 });
  await open(OFFER);
  await countdown(page).waitFor();
  expect(await subscribe(page).isEnabled()).toBe(false);
});

const turnedAway: [who: string, start: OpenOptions][] = [
  ['a member', { ...OFFER, as: 'fan@tavio.test' }],
  [
    'a fan who has bought nothing',
    { as: 'fan@tavio.test', link: 'tavio://ondrel/live/membership/promotion' },
  ],
  ['a buyer, with a link to another offer', { ...OFFER, link: `${OFFER.link}?type=summer` }],
];
// test.for hands over the row as one array with the fixtures beside it; test.each would spread the
// row and pass no fixtures.
test.for(turnedAway)(
  '%s finds the Room in place of the offer',
  async ([, start], { page, open }) => {
    await open(start);
    // The Room is awaited first, because count looks at once and would also find no button on a
    // page that is still loading.
    await room(page).waitFor();
    expect(await subscribe(page).count()).toBe(0);
  },
);
